import { useModal } from 'app/_components/Modals/ModalContext';
import type { ModalOptions } from 'app/_components/Modals/ModalOptions';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { Translate } from 'app/_translate';
import { useDeleteFolder } from 'app/vantor/hooks/rooms/mutations/useDeleteFolder';

/**
 * Returns a function that deletes a stored folder with its posts, after a confirmation. It resolves once
 * a button of the dialog has closed it.
 */
export function useAskToDeleteFolder() {
  const { deleteFolder } = useDeleteFolder();
  const { openModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  return (folder: { roomId: number; folderId: number }, options?: ModalOptions) =>
    new Promise<void>((resolve) =>
      openModal(
        ModalType.confirmAction,
        { title: <Translate id="warning" />, ...options },
        {
          message: <Translate id="folder_in_use_warning_message" />,
          confirmAction: async () => {
            await deleteFolder(folder);
            enqueueSnackbar(<Translate id="folder_deleted" />);
          },
          onConfirmed: resolve,
          cancelAction: resolve,
        },
      ),
    );
}
