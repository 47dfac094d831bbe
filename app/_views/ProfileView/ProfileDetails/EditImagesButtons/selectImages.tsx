import { faImage, faUserCircle } from '@fortawesome/free-solid-svg-icons';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { type PhraseId, Translate, useTranslate } from 'app/_translate';
import { useUniversalDropzone } from 'app/native/useUniversalDropzone';
import { useUploadBannerImage } from 'app/vantor/hooks/user/mutations/useUploadBannerImage';
import { useUploadProfileImage } from 'app/vantor/hooks/user/mutations/useUploadProfileImage';
import type { StyledIcon } from 'lib/icons/iconStyle';
import { Button } from 'lib/ui';
import { useEffect } from 'react';

export function SelectProfileImage({ userId }: { userId: number }) {
  const uploader = useUploadProfileImage({ userId });
  return (
    <UploadButton
      icon={faUserCircle}
      labelId="select_profile_image"
      progressId="updating_profile_image"
      failureId="profile_image_upload_failed"
      {...uploader}
    />
  );
}

export function SelectBannerImage({ userId }: { userId: number }) {
  const uploader = useUploadBannerImage({ userId });
  return (
    <UploadButton
      icon={faImage}
      labelId="select_banner_image"
      progressId="updating_banner_image"
      failureId="banner_image_upload_failed"
      {...uploader}
    />
  );
}

interface UploadButtonProps {
  icon: StyledIcon;
  labelId: PhraseId;
  progressId: PhraseId;
  failureId: PhraseId;
  upload: (file: File) => Promise<void>;
  loading: boolean;
  error: boolean;
  reason?: string;
}

/** Opens the file picker and uploads the chosen image at once. */
function UploadButton(props: UploadButtonProps) {
  const { icon, labelId, progressId, failureId, upload, loading, error, reason } = props;
  const progress = useTranslate({ id: progressId });
  const { enqueueError } = useErrorSnackbar();
  const { open, getInputProps } = useUniversalDropzone({
    accept: 'image/*',
    multiple: false,
    callback: ([file]) => file && upload(file),
  });

  useEffect(() => {
    if (error) enqueueError(reason ?? <Translate id={failureId} />);
  }, [error, reason, enqueueError, failureId]);

  return (
    <>
      {loading && <SavingToast message={`${progress}...`} />}
      <Button secondary rightIcon={icon} text={<Translate id={labelId} />} onClick={open} />
      <input {...getInputProps()} />
    </>
  );
}
