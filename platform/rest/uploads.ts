import type { Store } from '../store';
import { keepFile } from '../store/files';
import { isAdministrator } from '../store/members';
import type { Upload } from './body';
import { route, signedIn } from './route';
import { Reply } from './send';

/** Pictures that members send; each domain with uploads of its own adds its routes. */
export const uploadRoutes = [
  route(
    'POST /members/:id.json',
    signedIn(({ store, params, uploads }, { member }) => {
      const target = store.members.get(Number(params.id));
      const picture = uploads.find(({ field }) => field === 'user_avatar_src');
      if (!target || (target !== member && !isAdministrator(member))) {
        return new Reply(403, { error: 'You may not change this member' });
      }
      if (!picture) return nothingSent;
      target.avatarSrc = keepUpload(store, picture);
      return { user_avatar_src: target.avatarSrc };
    }),
  ),

  route(
    'POST /atoms.json',
    signedIn(({ store, uploads }) => {
      const file = uploads.find(({ field }) => field === 'atom');
      if (!file) return nothingSent;
      const address = keepUpload(store, file);
      return { url: address, thumbnail_url: address, file_name: file.name };
    }),
  ),
];

const nothingSent = new Reply(422, { error: 'No file was sent' });

/** Stores an upload under a fresh name with the file's own extension, and gives its address. */
export function keepUpload(store: Store, { name, type, bytes }: Upload): string {
  const [extension = ''] = /\.[a-z0-9]+$/i.exec(name) ?? [];
  return keepFile(store, `uploads/${store.files.size + 1}${extension.toLowerCase()}`, bytes, type);
}
