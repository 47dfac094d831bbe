/*
 * Draws the chosen part of the image's own pixels, not of its shrunken display, onto a canvas of
 * the output size and encodes that. Both ways of failing throw, so a caller needs a single catch.
 */
import type { PixelCrop } from 'react-image-crop';

/** Cuts an area out of a displayed image, as a PNG `scale` times as large as the area on screen. */
export async function getCroppedImg(
  image: HTMLImageElement,
  crop: PixelCrop,
  fileName: string,
  scale = 1,
) {
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(crop.width * scale);
  canvas.height = Math.round(crop.height * scale);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The canvas is not available');

  // A 2000 pixel image shown 500 wide gives 4, so an x of 10 on screen reads from pixel 40.
  const scaleX = image.naturalWidth / image.width;
  const scaleY = image.naturalHeight / image.height;
  const { x, y, width, height } = crop;
  const source = [x * scaleX, y * scaleY, width * scaleX, height * scaleY] as const;
  context.imageSmoothingQuality = 'high';
  context.drawImage(image, ...source, 0, 0, canvas.width, canvas.height);

  const type = 'image/png';
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, 1));
  if (!blob) throw new Error('The image could not be encoded');
  return new File([blob], fileName, { type });
}
