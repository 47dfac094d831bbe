import type { MediaFile } from 'lib/bridge';

/** Sharp wherever pictures are shown. */
const LONG_SIDE = 1024;

/**
 * An SVG as a PNG, and any other file unchanged. Servers only offer members' SVGs for download, since
 * a few bytes of them can keep every reader's browser busy.
 */
export async function drawnPicture<Picture extends File | MediaFile>(
  file: Picture,
): Promise<Picture | File> {
  if (!(file instanceof File) || !file.type.startsWith('image/svg')) return file;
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
