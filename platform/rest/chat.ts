/*
 * Takes a file uploaded to a chat, stores it and sends it as a message with empty text. `atomOf`
 * describes the file for clients, using the same naming and size rules as post attachments.
 */
import { randomUUID } from 'node:crypto';
import { sendMessage } from '../chat/messages';
import type { Context } from '../context';
import { imageSize } from '../imageSize';
import { type ChatAtom, isInChat } from '../store/chat';
import { extensionOf, nameOf, readableSize } from './attachments';
import type { Upload } from './body';
import { route, signedIn } from './route';
import { Reply } from './send';
import { nothingSent, storeUpload } from './uploads';

/** Each uploaded file becomes a message, which clients receive through `chatMessageSent`. */
export const chatRoutes = [
  route(
    'POST /atoms/:roomId/chat.json',
    signedIn(({ store, params, query, uploads }, caller) => {
      const roomId = Number(params.roomId);
      // Comes before the upload is stored, so a caller outside the chat leaves no file behind.
      if (!isInChat(store, roomId, caller.member)) return new Reply(404, { error: 'No such chat' });
      const file = uploads.find(({ field }) => field === 'atom');
      if (!file) return nothingSent;
      // The client may choose the message's uuid; a missing or blank one is replaced by a random
      // one.
      const uuid = query.get('uuid') || randomUUID();
      // The argument `atomOf` is evaluated first, so the file is stored before the message that
      // links to it goes out.
      const { id } = sendMessage(caller, { roomId, uuid, content: '', atom: atomOf(caller, file) });
      return { id };
    }),
  ),
];

/** Image formats that browsers can't display are offered for download. */
function kindOf({ type }: Upload): ChatAtom['type'] {
  // HEIC and SVG images are not in this list and so become 'file'.
  if (/^image\/(png|jpeg|gif|webp|avif)$/.test(type)) return 'image';
  return type.startsWith('video/') ? 'video' : 'file';
}

/**
 * The name gets its extension before storing, so the stored file, the link and `fileExtension`
 * agree. Only the 'file' kind gets a download link: 'plan b.pdf' adds '?download=plan%20b.pdf',
 * while images and videos keep the bare URL for display.
 */
function atomOf({ store, member }: Context, file: Upload): ChatAtom {
  const name = nameOf(file);
  const type = kindOf(file);
  const url = storeUpload(store, { ...file, name }, member);
  return {
    type,
    name,
    url: type === 'file' ? `${url}?download=${encodeURIComponent(name)}` : url,
    fileSize: readableSize(file.bytes.length),
    fileExtension: extensionOf(name),
    ...imageSize(file.bytes),
  };
}
