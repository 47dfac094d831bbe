import type { ComponentProps } from 'react';

type Picture = ComponentProps<'img'>;

const pixels = (length?: string | number) => Number(String(length).replace(/px$/i, '')) || 0;

/** A picture shrinks to the width of the text, where a fixed height would squeeze it: its shape stands in. */
export function inProportion(picture: Picture): Picture {
  const { style } = picture;
  const width = pixels(style?.width ?? picture.width);
  const height = pixels(style?.height ?? picture.height);
  if (!width || !height) return picture;
  return { ...picture, style: { ...style, height: 'auto', aspectRatio: `${width} / ${height}` } };
}
