export interface ImageSize {
  /** Cut to the box, or else fitted into it. */
  crop?: boolean;
  /** The edge as drawn; the copy has twice as many pixels for dense screens. */
  size?: number;
  /** Pixels of the copy, in place of twice the size. */
  height?: number;
  width?: number;
}

const EXTENSION = /\.[a-z]+$/i;

/** The address of an image's resized copy, for images of the organisation's own image service. */
export function resizedImageAddress<T>(
  src: T,
  cdnUrl: string | undefined,
  { crop = true, size = 38, height = 0, width = 0 }: ImageSize = {},
): T | string {
  if (typeof src !== 'string' || !cdnUrl || !src.includes(cdnUrl)) return src;
  const edge = 2 * size;
  const box = `_${width || edge}${crop ? 'c' : 'x'}${height || edge}`;
  return src.replace(EXTENSION, (extension) => box + extension);
}
