/*
 * Turns seeds for pictures, documents, films and courses into stored files plus attachment
 * records, and returns the id of the new record. The content is stored first because the record
 * needs its URL; addAttachment then fills in whatever the caller left out. The helpers documentOf,
 * readable and storeFilm are exported for the chat messages too, which need files and sizes but no
 * attachment record. Bytes from the media folder pass through one cache, so a film used in several
 * places is read from disk once.
 */
import { randomUUID } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { csvOf } from '../csv';
import type { Store } from '../store';
import type { Attachment } from '../store/attachments';
import { storeFile, storeReadable } from '../store/files';
import { streamUrl } from '../videos/streams';
import { zipOf } from '../zip';
import { type CourseSeed, courseFiles } from './course';
import type { FileSeed } from './feed/seed';
import { FORMATS, type ImageSeed, storeImage } from './images';
import { pdfOf } from './pdf';

const KILOBYTE = 1000;
/** Images are generated on first request, so their file size is an estimate. */
const IMAGE_BYTES_PER_PIXEL = 0.14;

/**
 * Kilobytes are decimal and never shown as zero: 400 bytes round to 0 and become "1 KB", 2,500,000
 * bytes become "2500 KB".
 */
export const readable = (bytes: number) => `${Math.max(1, Math.round(bytes / KILOBYTE))} KB`;

type Needed = 'name' | 'url' | 'size' | 'type';

/**
 * The seed is spread last, so whatever it holds wins over the defaults. The extension is what
 * follows the last dot, "pdf" for "Four cups.pdf"; a name without a dot would be its own
 * extension.
 */
function addAttachment(store: Store, seed: Pick<Attachment, Needed> & Partial<Attachment>): number {
  return store.attachments.add({
    // Replaced by the post's author once the file is attached.
    ownerId: 0,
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

export function addImage(store: Store, image: ImageSeed, inline = false): number {
  const [scene, format = 'landscape'] = image;
  const { width, height } = FORMATS[format];
  const url = storeImage(store, image);
  return addAttachment(store, {
    name: `${scene}.png`,
    url,
    thumbnailUrl: url,
    size: readable(width * height * IMAGE_BYTES_PER_PIXEL),
    type: 'image/png',
    typeSpecificProps: { width, height, dlUrl: `${url}?download=${encodeURIComponent(scene)}.png` },
    inline,
  });
}

/**
 * Only table seeds have rows, so that key alone decides between CSV and PDF.
 */
export const documentOf = (seed: FileSeed): [bytes: Buffer, type: string] =>
  'rows' in seed
    ? [Buffer.from(csvOf(seed.rows)), 'text/csv; charset=utf-8']
    : [pdfOf(seed.heading, seed.lines), 'application/pdf'];

export function addFile(store: Store, seed: FileSeed): number {
  const [bytes, type] = documentOf(seed);
  // The running number keeps two files of the same name apart. With four attachments in the store,
  // "Four cups.pdf" goes to "documents/5-Four%20cups.pdf". It grows because each call adds its
  // record after storing the file.
  const path = `documents/${store.attachments.all().length + 1}-${encodeURIComponent(seed.name)}`;
  const url = storeFile(store, path, bytes, type);
  return addAttachment(store, {
    name: seed.name,
    url,
    size: readable(bytes.length),
    type,
    typeSpecificProps: { dlUrl: `${url}?download=${encodeURIComponent(seed.name)}` },
  });
}

/** Cache of the video files in ./media. */
const media = new Map<string, Buffer>();

/**
 * Callers share one buffer per file and must not write to it. A file that doesn't exist throws
 * here, at the time of reading.
 */
function mediaFile(name: string): Buffer {
  const bytes = media.get(name) ?? readFileSync(join(import.meta.dirname, 'media', name));
  media.set(name, bytes);
  return bytes;
}

/** The HLS stream in the folder of the video's name: two renditions of fragmented MP4. */
const streamOf = (name: string) =>
  new Map(
    readdirSync(join(import.meta.dirname, 'media', name)).map((file) => [
      file,
      {
        type: file.endsWith('.m3u8') ? 'application/vnd.apple.mpegurl' : 'video/mp4',
        // Read when a player asks for the segment; listing the folder loads none of them.
        read: () => mediaFile(`${name}/${file}`),
      },
    ]),
  );

export function storeFilm(store: Store, file: string) {
  const bytes = mediaFile(file);
  // The film is loaded right away, unlike the still and the subtitles, because its length is
  // needed for the size label.
  return { url: storeFile(store, `films/${file}`, bytes, 'video/mp4'), length: bytes.length };
}

export function addVideo(store: Store, name: string, required: boolean): number {
  const keep = (file: string, type: string) =>
    storeReadable(store, `films/${file}`, { type, read: () => mediaFile(file) });
  const still = keep(`${name}.jpg`, 'image/jpeg');
  const { url, length } = storeFilm(store, `${name}.mp4`);
  const typeSpecificProps: Attachment['typeSpecificProps'] = {
    width: 640,
    height: 360,
    processing: false,
    thumbnails: [still],
    subtitles: [{ file: keep(`${name}.vtt`, 'text/vtt'), type: 'en' }],
    dlUrl: `${url}?download=${name}.mp4`,
  };
  const id = addAttachment(store, {
    name: `${name}.mp4`,
    url,
    thumbnailUrl: still,
    size: readable(length),
    type: 'video/mp4',
    required,
    typeSpecificProps,
  });
  store.streams.set(id, streamOf(name));
  // The stream's URL contains the attachment's id, which exists only after adding. Setting it here
  // reaches the record because addAttachment copies just the top level, so this works as long as
  // the store keeps the nested object it was given.
  typeSpecificProps.hlsUrl = streamUrl(store, id, 'index.m3u8');
  return id;
}

/** A course package, already unpacked into a folder with an unguessable name. */
export function addCourse(store: Store, seed: CourseSeed): number {
  const folder = `course-${randomUUID()}`;
  const files = courseFiles(seed);
  for (const { name, text, type } of files) storeFile(store, `${folder}/${name}`, text, type);
  const bytes = zipOf(files.map(({ name, text }) => ({ name, bytes: Buffer.from(text) })));
  const url = storeFile(store, `${folder}/course.zip`, bytes, 'application/zip');
  // The folder's URL comes from resolving "." against the zip's URL, which drops "course.zip" and
  // keeps the trailing slash. The manifest's name has to match the one in courseFiles.
  return addAttachment(store, {
    name: `${seed.title}.zip`,
    url,
    size: readable(bytes.length),
    type: 'application/zip',
    typeSpecificProps: {
      scormManifestLocation: 'imsmanifest.xml',
      scormProcessing: false,
      scormFolderUrl: new URL('.', url).href,
    },
  });
}
