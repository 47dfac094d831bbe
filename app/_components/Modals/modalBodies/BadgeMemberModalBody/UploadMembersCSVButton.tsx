import { faUpload } from '@fortawesome/free-solid-svg-icons';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useUniversalDropzone } from 'app/native/useUniversalDropzone';
import { useUploadMembersCSV } from 'app/vantor/hooks/badges/mutations/useUploadMembersCSV';
import { useModal } from '../../ModalContext';
import { ModalType } from '../../ModalType';
import { Action } from '../actions';

/** Reads members from a CSV file, and shows them before the badge is awarded. */
export function UploadMembersCSVButton({ badgeId }: { badgeId: number }) {
  const { translate } = useTranslation();
  const { openModal } = useModal();
  const { enqueueError } = useErrorSnackbar();
  const { parseCSV } = useUploadMembersCSV({ badgeId });
  const { getRootProps, getInputProps } = useUniversalDropzone({
    noKeyboard: true,
    callback: async ([file]) => {
      if (!file) return;
      try {
        const members = await parseCSV({ file });
        openModal(ModalType.uploadMembers, {}, { badgeId, ...members });
      } catch (error) {
        enqueueError(error);
      }
    },
  });
  return (
    <div {...getRootProps()}>
      <input {...getInputProps()} />
      <Action secondary text={translate('badge_upload_members')} rightIcon={faUpload} />
    </div>
  );
}
