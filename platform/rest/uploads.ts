import { randomUUID } from 'node:crypto';
import { badInput } from '../guards';
import { isJPEG, readPicture } from '../imageSize';
import { beforeWriting } from '../members/replacedValues';
import { nameOrPictureChanged } from '../menu/menuChanged';
import type { Store } from '../store';
import { storeFile } from '../store/files';
import { isAdministrator, type Member, mayEditProfile } from '../store/members';
import type { Upload } from './body';
import { route, signedIn } from './route';
import { Reply } from './send';

/** Avatar and attachment uploads. Domains with their own uploads add their own routes. */
export const uploadRoutes = [
  route(
    'POST /members/:id.json',
    signedIn(({ store, params, uploads }, caller) => {
      const target = store.members.get(Number(params.id));
      const image = uploads.find(({ field }) => field === 'user_avatar_src');
      if (!target || !mayEditProfile(caller.member, target)) {
        return new Reply(403, { error: 'You may not change this member' });
      }
      if (!image) return nothingSent;
      if (!image.type.startsWith('image/')) return new Reply(422, { error: 'Not an image' });
      const url = storeUpload(store, image, caller.member);
      beforeWriting(caller.member, target, ['user_avatar_src']);
      target.avatarSrc = url;
      nameOrPictureChanged(caller, target.id);
      return { user_avatar_src: url };
    }),
  ),

  route(
    'POST /atoms.json',
    signedIn(({ store, uploads }, { member }) => {
      const file = uploads.find(({ field }) => field === 'atom');
      if (!file) return nothingSent;
      const url = storeUpload(store, file, member);
      return { url, thumbnail_url: url, file_name: file.name };
    }),
  ),
];

export const nothingSent = new Reply(422, { error: 'No file was sent' });

/** A few kilobytes can hold a picture that takes gigabytes once drawn. Panoramas stay just below this. */
const MAX_PIXELS = 64e6;
/** What the best phones call 200 megapixels. To draw a JPEG takes less memory than a PNG of that size. */
const MAX_JPEG_PIXELS = 16_384 * 12_288;
/** Browsers draw each frame anew, again and again. A recording of a 4K screen has fewer. */
const MAX_ANIMATED_PIXELS = 9e6;
const MAX_FRAMES = 10_000;

/** Looks at the content: browsers draw a picture whatever type its upload claims. */
function requireDrawable(bytes: Buffer): void {
  const { width = 0, height = 0, frames = 0 } = readPicture(bytes) ?? {};
  const pixels = width * height;
  if (frames > 1 && (pixels > MAX_ANIMATED_PIXELS || frames > MAX_FRAMES))
    throw badInput(
      'An animation may have up to 9 million pixels and 10,000 frames. Make it smaller or shorter, and upload it again.',
    );
  if (pixels > (isJPEG(bytes) ? MAX_JPEG_PIXELS : MAX_PIXELS))
    throw badInput(
      'A picture may have up to 64 million pixels, or 200 million if it is a JPEG. Make it smaller, and upload it again.',
    );
}

/**
 * Stores an upload and returns its URL. Files are served to anyone, so the name is unguessable.
 *
 * A few bytes of SVG can keep every browser busy that draws them. So only administrators' are served
 * as pictures.
 */
export function storeUpload(store: Store, { name, type, bytes }: Upload, owner: Member): string {
  requireDrawable(bytes);
  const [extension = ''] = /\.[a-z0-9]+$/i.exec(name) ?? [];
  const isDrawing = type.startsWith('image/svg') && !isAdministrator(owner);
  return storeFile(
    store,
    `uploads/${randomUUID()}${extension.toLowerCase()}`,
    bytes,
    isDrawing ? 'application/octet-stream' : type,
  );
}
