import { faPaperclip } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import { useUniversalDropzone } from 'app/native/useUniversalDropzone';
import { isNative } from 'lib/bridge';
import { useRoomContext } from '../../RoomContext';
import { useOpenAttachFile } from '../../useOpenAttachFile';
import { IconButton } from '../IconButton';

export function AttachmentButton() {
  const { roomId } = useRoomContext();
  const openAttachFile = useOpenAttachFile(roomId);
  if (isNative()) return <NativeAttachmentButton roomId={roomId} />;
  return <PaperclipButton onClick={openAttachFile} />;
}

function PaperclipButton({ onClick }: { onClick: () => void }) {
  const title = useTranslate({ id: 'chat_attach_file' });
  return <IconButton icon={faPaperclip} title={title} onClick={onClick} />;
}

/** In the phone app the file picker comes first, and the dialog shows what was picked. */
function NativeAttachmentButton({ roomId }: { roomId: number | null }) {
  const { getInputProps, open } = useUniversalDropzone({ callback: useOpenAttachFile(roomId) });
  return (
    <>
      <input {...getInputProps()} />
      <PaperclipButton onClick={open} />
    </>
  );
}
