import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { Translate } from 'app/_translate';

/** Opens the dialog that sends files to a chat, with the files that were chosen already. */
export function useOpenAttachFile(roomId: number | null) {
  const { openModal } = useModal();
  return (files?: File[]) => {
    if (!roomId || files?.length === 0) return;
    openModal(
      ModalType.attachFile,
      { title: <Translate id="add_attachment" /> },
      { roomId, files },
    );
  };
}
