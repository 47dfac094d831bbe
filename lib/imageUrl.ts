export interface ImageSize {
  /** Crop to fill the box instead of scaling to fit it. */
  crop?: boolean;
  /** Rendered size in CSS pixels; twice that is requested, for high-density screens. */
  size?: number;
  /** Exact pixel dimensions to request; they override `size`. */
  height?: number;
  width?: number;
}

const EXTENSION = /\.[a-z]+$/i;

/** The URL of a resized copy of an image on the organisation's CDN; other URLs are unchanged. */
export function resizedImageUrl<T>(
  src: T,
  cdnUrl: string | undefined,
  { crop = true, size = 38, height = 0, width = 0 }: ImageSize = {},
): T | string {
  if (typeof src !== 'string' || !cdnUrl || !src.includes(cdnUrl)) return src;
  const edge = 2 * size;
  const box = `_${width || edge}${crop ? 'c' : 'x'}${height || edge}`;
  return src.replace(EXTENSION, (extension) => box + extension);
}
