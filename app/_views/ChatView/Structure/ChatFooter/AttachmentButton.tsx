import { faPaperclip } from '@fortawesome/free-solid-svg-icons';
import { useUniversalDropzone } from 'app/native/useUniversalDropzone';
import { isNative } from 'lib/bridge';
import { useRoomContext } from '../../RoomContext';
import { useOpenAttachFile } from '../../useOpenAttachFile';
import { IconButton } from '../IconButton';

const paperclip = { icon: faPaperclip, title: 'Attach file' };

export function AttachmentButton() {
  const { roomId } = useRoomContext();
  const openAttachFile = useOpenAttachFile(roomId);
  if (isNative()) return <NativeAttachmentButton roomId={roomId} />;
  return <IconButton {...paperclip} onClick={openAttachFile} />;
}

/** In the phone app the file picker comes first, and the dialog shows what was picked. */
function NativeAttachmentButton({ roomId }: { roomId: number | null }) {
  const { getInputProps, open } = useUniversalDropzone({ callback: useOpenAttachFile(roomId) });
  return (
    <>
      <input {...getInputProps()} />
      <IconButton {...paperclip} onClick={open} />
    </>
  );
}
