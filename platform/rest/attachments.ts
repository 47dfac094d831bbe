import { imageSize } from '../imageSize';
import type { Store } from '../store';
import type { Member } from '../store/members';
import { appIdOf } from '../store/organisation';
import { startProcessing } from '../videos/processing';
import type { Upload } from './body';
import { route, signedIn } from './route';
import { nothingSent, storeUpload } from './uploads';

/** An upload stays a draft, visible only to its owner, until it is published with a post. */
export const attachmentRoutes = [
  route(
    'POST /v2/attachments.json',
    signedIn(({ store, uploads }, { member }) => {
      const file = uploads.find(({ field }) => field === 'attachment');
      if (!file) return nothingSent;
      const draft = addDraft(store, file, member);
      if (file.type.startsWith('video/')) startProcessing(store, draft);
      const { ownerId: _, ...attachment } = draft;
      return { attachment: { appId: appIdOf(store), ...attachment } };
    }),
  ),
];

/** A pasted image has no extension, and clients choose the icon and preview by it. */
export function nameOf({ name, type }: Upload): string {
  const extension = /^image\/([a-z]+)$/.exec(type)?.[1];
  return extension && !name.includes('.') ? `${name}.${extension}` : name;
}

function addDraft(store: Store, file: Upload, owner: Member) {
  const { type, bytes } = file;
  const name = nameOf(file);
  const url = storeUpload(store, { ...file, name }, owner);
  const dimensions = imageSize(bytes);
  return store.attachments.add({
    ownerId: owner.id,
    name,
    url,
    type,
    note: '',
    size: readableSize(bytes.length),
    extension: extensionOf(name),
    // Few browsers draw an iPhone's photos, so they make no cover.
    thumbnailUrl: dimensions && !/hei[cf]/.test(type) ? url : null,
    typeSpecificProps: { ...dimensions, dlUrl: `${url}?download=${encodeURIComponent(name)}` },
    visible: true,
    required: false,
    draft: true,
    inline: false,
  });
}

export const extensionOf = (name: string) => /\.([a-z0-9]+)$/i.exec(name)?.[1]?.toLowerCase() ?? '';

export function readableSize(bytes: number) {
  if (bytes < 1e3) return bytes === 1 ? '1 byte' : `${bytes} bytes`;
  return bytes < 1e6 ? `${Math.round(bytes / 1e3)} KB` : `${(bytes / 1e6).toFixed(1)} MB`;
}
