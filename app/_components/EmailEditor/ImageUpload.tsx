import { faUpload } from '@fortawesome/free-solid-svg-icons';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { Translate } from 'app/_translate';
import { useUniversalDropzone } from 'app/native/useUniversalDropzone';
import { refusalReason } from 'app/vantor/hooks/shared/isServerRejection';
import { Button } from 'lib/components/Button';
import { useState } from 'react';
import type { ImageCallback } from './designEditor';

interface ImageUploadProps {
  upload: ImageCallback;
  onUploaded: (url: string) => void;
}

export function ImageUpload({ upload, onUploaded }: ImageUploadProps) {
  const [progress, setProgress] = useState<number>();
  const { enqueueError } = useErrorSnackbar();
  // The image's other settings may change while it uploads.
  const latestOnUploaded = useLatest(onUploaded);
  const isUploading = progress !== undefined;

  const { open, getInputProps } = useUniversalDropzone({
    accept: 'image/*',
    multiple: false,
    callback: start,
  });
  async function start(files: File[]) {
    if (!files.length) return;
    setProgress(0);
    await upload(files, (status) =>
      status.url ? latestOnUploaded.current(status.url) : setProgress(status.progress),
    ).catch((error) => enqueueError(refusalReason(error) ?? <Translate id="file_upload_error" />));
    setProgress(undefined);
  }

  return (
    <>
      <Button
        secondary
        width="fit-content"
        leftIcon={faUpload}
        loading={isUploading}
        text={isUploading ? `${progress}%` : <Translate id="upload" />}
        onClick={() => !isUploading && open()}
      />
      <input {...getInputProps()} />
    </>
  );
}
