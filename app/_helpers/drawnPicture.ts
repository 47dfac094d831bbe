import { PhraseError } from 'app/_translate/PhraseError';
import type { MediaFile } from 'lib/bridge';

/** How PNG, GIF, JPEG, WebP, BMP, AVIF and icon files begin. */
const DRAWN_EVERYWHERE = [
  /^\x89PNG/,
  /^GIF8/,
  /^\xff\xd8\xff/,
  /^RIFF.{4}WEBP/s,
  /^BM/,
  /^.{4}ftyp(.{4})*avi[fs]/s,
  /^\0\0[^\0]\0/,
];

const startOf = async (file: File) =>
  String.fromCharCode(...new Uint8Array(await file.slice(0, 64).arrayBuffer()));

/**
 * Whether every supported browser draws this picture. Safari also draws an iPhone's HEIC photos, of which
 * others see nothing. A file that can't be read fails once it is used.
 */
export async function isDrawnEverywhere(file: File) {
  if (file.type.startsWith('image/svg')) return true;
  const start = await startOf(file).catch(() => null);
  return start === null || DRAWN_EVERYWHERE.some((signature) => signature.test(start));
}

/** Sharp wherever pictures are shown. */
const LONG_SIDE = 1024;

/**
 * An SVG as a PNG, and any other picture unchanged, unless some browsers can't draw it. Servers only offer
 * members' SVGs for download, since a few bytes of them can keep every reader's browser busy.
 */
export async function drawnPicture<Picture extends File | MediaFile>(
  file: Picture,
): Promise<Picture | File> {
  if (!(file instanceof File)) return file;
  if (!(await isDrawnEverywhere(file))) {
    throw new PhraseError('picture_refused', { names: file.name });
  }
  if (!file.type.startsWith('image/svg')) return file;
  const image = new Image();
  image.src = URL.createObjectURL(file);
  try {
    await image.decode();
    const scale = LONG_SIDE / Math.max(image.width, image.height);
    const canvas = document.createElement('canvas');
    canvas.width = Math.max(1, Math.round(image.width * scale));
    canvas.height = Math.max(1, Math.round(image.height * scale));
    canvas.getContext('2d')?.drawImage(image, 0, 0, canvas.width, canvas.height);
    const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve));
    if (!blob) throw new Error('The image could not be encoded');
    return new File([blob], file.name.replace(/\.svgz?$/i, '.png'), { type: blob.type });
  } finally {
    URL.revokeObjectURL(image.src);
  }
}
