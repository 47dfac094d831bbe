import type { PixelCrop } from 'react-image-crop';

export interface Size {
  width: number;
  height: number;
}

export interface CropTarget extends Partial<Size> {
  /** An area below the requested size may be cropped too. */
  allowSmallerSizes?: boolean;
}

export const aspectOf = ({ width, height }: CropTarget) =>
  width && height ? width / height : undefined;

/** Ignores fractions, since a dragged area has fractional pixels. A missing measure doesn't count. */
export const isTooSmall = (area: Size, { width = 0, height = 0 }: CropTarget) =>
  area.width + 0.5 < width || area.height + 0.5 < height;

/** How wide to show an image so that the requested size fits into it, as far as its pixels allow. */
export function displayWidthOf(natural: Size, { width = 0, height = 0 }: CropTarget) {
  const covering = Math.ceil((height * natural.width) / natural.height);
  return Math.max(width, Math.min(covering, natural.width));
}

/** How many of the requested pixels one on screen stands for: more than one if there is too little room. */
export const scaleOf = (shownWidth: number, natural: Size, target: CropTarget) =>
  Math.max(1, Math.min(displayWidthOf(natural, target), natural.width) / shownWidth);

/** The requested size as it measures on screen. */
export const onScreen = ({ width, height, ...target }: CropTarget, scale: number): CropTarget => ({
  ...target,
  width: width && width / scale,
  height: height && height / scale,
});

/** The first crop area: the requested size, but never larger than the displayed image. */
export function initialCrop(image: Size, target: CropTarget): PixelCrop {
  const corner = { unit: 'px', x: 0, y: 0 } as const;
  const { width = image.width, height = image.height } = target;
  if (!isTooSmall(image, target)) return { ...corner, width, height };
  const aspect = aspectOf(target);
  if (!aspect || !target.allowSmallerSizes) return { ...corner, ...image };
  const fitting = Math.min(image.width, image.height * aspect);
  return { ...corner, width: fitting, height: fitting / aspect };
}
