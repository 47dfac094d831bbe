import { attributesToProps } from 'html-react-parser';
import type { ComponentProps } from 'react';
import { InlineImage } from './InlineImage';
import { inProportion } from './inProportion';

/** A file of the post or comment that the text belongs to. */
export interface InlineAttachment {
  id: number;
  url: string;
  /** Of a picture: `width` and `height` in pixels. */
  typeSpecificProps?: unknown;
}

const MARKER = 'INLINE_IMAGE';

type Picture = ComponentProps<'img'>;

export function pictureSize({ typeSpecificProps }: InlineAttachment) {
  const { width, height } = (typeSpecificProps ?? {}) as { width?: unknown; height?: unknown };
  const size = { width: Number(width), height: Number(height) };
  return size.width && size.height ? size : undefined;
}

const leadingNumber = (length?: string | number) => Number.parseFloat(String(length)) || undefined;

/** The picture in the size that its author chose, or else its file's, and in that file's shape. */
function sized(picture: Picture, file: { width: number; height: number }): Picture {
  const { style } = picture;
  const isSizedOtherwise = [picture.width, picture.height, style?.height].some(leadingNumber);
  const width = leadingNumber(style?.width) ?? (isSizedOtherwise ? undefined : file.width);
  if (!width)
    return { ...picture, style: { aspectRatio: `${file.width} / ${file.height}`, ...style } };
  const size = { width, height: (file.height / file.width) * width };
  return { ...picture, ...size, style: { ...style, ...size } };
}

/**
 * The picture that an image with the marker stands for, or nothing for every other image. It takes its
 * room before it has loaded; one whose file is not known asks the server for nothing.
 */
export function resolveInlineImage(
  attributes: Record<string, string>,
  attachments?: readonly InlineAttachment[] | null,
) {
  const { src = '' } = attributes;
  if (!src.includes(MARKER)) return undefined;
  const id = Number.parseInt(src.slice(src.lastIndexOf(':') + 1), 10);
  const attachment = attachments?.find((one) => one.id === id);
  const size = attachment && pictureSize(attachment);
  const picture = { ...attributesToProps(attributes), src: attachment?.url };
  return <InlineImage {...inProportion(size ? sized(picture, size) : picture)} />;
}
