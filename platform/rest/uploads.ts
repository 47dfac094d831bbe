import { randomUUID } from 'node:crypto';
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
      beforeWriting(caller.member, target, ['user_avatar_src']);
      target.avatarSrc = storeUpload(store, image, caller.member);
      nameOrPictureChanged(caller, target.id);
      return { user_avatar_src: target.avatarSrc };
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

/**
 * Stores an upload and returns its URL. Files are served to anyone, so the name is unguessable.
 *
 * A few bytes of SVG can keep every browser busy that draws them. So only administrators' are served
 * as pictures.
 */
export function storeUpload(store: Store, { name, type, bytes }: Upload, owner: Member): string {
  const [extension = ''] = /\.[a-z0-9]+$/i.exec(name) ?? [];
  const isDrawing = type.startsWith('image/svg') && !isAdministrator(owner);
  return storeFile(
    store,
    `uploads/${randomUUID()}${extension.toLowerCase()}`,
    bytes,
    isDrawing ? 'application/octet-stream' : type,
  );
}
