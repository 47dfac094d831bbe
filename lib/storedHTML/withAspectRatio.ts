import type { ComponentProps } from 'react';

type ImageProps = ComponentProps<'img'>;

const pixels = (length?: string | number) => Number(String(length).replace(/px$/i, '')) || 0;

/** Replaces a fixed height with an aspect ratio, so an image isn't distorted when it shrinks. */
export function withAspectRatio(image: ImageProps): ImageProps {
  const { style } = image;
  const width = pixels(style?.width ?? image.width);
  const height = pixels(style?.height ?? image.height);
  if (!width || !height) return image;
  return { ...image, style: { ...style, height: 'auto', aspectRatio: `${width} / ${height}` } };
}
