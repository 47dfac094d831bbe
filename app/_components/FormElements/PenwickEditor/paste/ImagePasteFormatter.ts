import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useTranslate } from 'app/_translate';
import type { Editor } from '../createEditor';
import { stopEvent, useEditorEvent } from '../useEditorEvent';

/** Opens the room's attach-file dialog for pasted files. */
export function ImagePasteFormatter({ editor, roomId }: { editor: Editor; roomId?: number }) {
  const { openModal } = useModal();
  const title = useTranslate({ id: 'add_attachment' });
  useEditorEvent(editor, 'paste', (event) => {
    const files = [...(event.clipboardData?.files ?? [])];
    if (!files.length) return;
    stopEvent(event);
    openModal(ModalType.attachFile, { title }, { roomId, files });
  });
  return null;
}
