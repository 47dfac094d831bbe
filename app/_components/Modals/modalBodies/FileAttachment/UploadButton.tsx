/*
 * Starts the uploads by opening one toast per file and then closes the dialog. The toasts carry
 * the file and the chat with them, so nothing here has to stay mounted or wait for a result.
 */
import { faUpload } from '@fortawesome/free-solid-svg-icons';
import {
  FileUploadToast,
  type UniqueFile,
} from 'app/_components/ToastNotifications/FileUploadToast';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { Translate } from 'app/_translate';
import { useRef } from 'react';
import { Action, Actions } from '../actions';

interface UploadButtonProps {
  roomId: number;
  files: UniqueFile[];
  closeModal: () => void;
}

/** Hands each file to a toast, which uploads it after the dialog has closed. */
export function UploadButton({ roomId, files, closeModal }: UploadButtonProps) {
  const { enqueueSnackbar } = useSnackbar();
  // A ref changes at once, whereas state would still be false for a second click before the next
  // render, and the files would be queued twice.
  const hasStarted = useRef(false);
  const upload = () => {
    if (hasStarted.current) return;
    hasStarted.current = true;
    for (const uniqueFile of files) {
      enqueueSnackbar('', {
        key: uniqueFile.uuid,
        persist: true,
        worksUnseen: true,
        anchorOrigin: { vertical: 'top', horizontal: 'center' },
        content: () => <FileUploadToast uniqueFile={uniqueFile} roomId={roomId} />,
      });
    }
    closeModal();
  };
  return (
    <Actions>
      <Action autoFocus rightIcon={faUpload} text={<Translate id="upload" />} onClick={upload} />
    </Actions>
  );
}
