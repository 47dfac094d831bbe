import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Store } from '../store';
import type { Attachment } from '../store/attachments';
import { keepFile, keepReadable } from '../store/files';
import type { FileSeed } from './feed/seed';
import { pdfOf } from './pdf';
import { FORMATS, keepPicture, type Picture } from './pictures';

const KILOBYTE = 1000;
/** Pictures are drawn when they are first asked for, so their size is a guess. */
const PICTURE_BYTES_PER_PIXEL = 0.14;

const readable = (bytes: number) => `${Math.max(1, Math.round(bytes / KILOBYTE))} KB`;

type Needed = 'name' | 'url' | 'size' | 'type';

function addAttachment(store: Store, seed: Pick<Attachment, Needed> & Partial<Attachment>): number {
  return store.attachments.add({
    note: '',
    extension: seed.name.split('.').at(-1) ?? '',
    thumbnailUrl: null,
    typeSpecificProps: {},
    visible: true,
    required: false,
    draft: false,
    inline: false,
    ...seed,
  }).id;
}

export function addPicture(store: Store, picture: Picture, inline = false): number {
  const [scene, format = 'landscape'] = picture;
  const { width, height } = FORMATS[format];
  const url = keepPicture(store, picture);
  return addAttachment(store, {
    name: `${scene}.png`,
    url,
    thumbnailUrl: url,
    size: readable(width * height * PICTURE_BYTES_PER_PIXEL),
    type: 'image/png',
    typeSpecificProps: { width, height, dlUrl: `${url}?download=${encodeURIComponent(scene)}.png` },
    inline,
  });
}

const csvOf = (rows: (string | number)[][]) =>
  rows.map((row) => row.map((cell) => `"${cell}"`).join(',')).join('\r\n');

export function addFile(store: Store, seed: FileSeed): number {
  const [bytes, type] =
    'rows' in seed
      ? [Buffer.from(csvOf(seed.rows)), 'text/csv; charset=utf-8']
      : [pdfOf(seed.heading, seed.lines), 'application/pdf'];
  const path = `documents/${store.attachments.all().length + 1}-${encodeURIComponent(seed.name)}`;
  const url = keepFile(store, path, bytes, type);
  return addAttachment(store, {
    name: seed.name,
    url,
    size: readable(bytes.length),
    type,
    typeSpecificProps: { dlUrl: `${url}?download=${encodeURIComponent(seed.name)}` },
  });
}

/** Films lie beside this file; each is read once. */
const media = new Map<string, Buffer>();

function mediaFile(name: string): Buffer {
  const bytes = media.get(name) ?? readFileSync(join(import.meta.dirname, 'media', name));
  media.set(name, bytes);
  return bytes;
}

export function addFilm(store: Store, name: string, required: boolean): number {
  const film = mediaFile(`${name}.mp4`);
  const keep = (file: string, type: string) =>
    keepReadable(store, `films/${file}`, { type, read: () => mediaFile(file) });
  const still = keep(`${name}.jpg`, 'image/jpeg');
  const url = keep(`${name}.mp4`, 'video/mp4');
  return addAttachment(store, {
    name: `${name}.mp4`,
    url,
    thumbnailUrl: still,
    size: readable(film.length),
    type: 'video/mp4',
    required,
    typeSpecificProps: {
      width: 640,
      height: 360,
      processing: false,
      thumbnails: [still],
      dlUrl: `${url}?download=${name}.mp4`,
    },
  });
}
