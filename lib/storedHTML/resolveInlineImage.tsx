import { attributesToProps } from 'html-react-parser';
import type { ComponentProps } from 'react';
import { describeImage, type PictureFile } from './describeImage';
import { InlineImage } from './InlineImage';
import { withAspectRatio } from './withAspectRatio';

/** A file of the post or comment that the text belongs to. */
export interface InlineAttachment extends PictureFile {
  id: number;
  url: string;
  /** For images: `width` and `height` in pixels. */
  typeSpecificProps?: unknown;
}

const MARKER = 'INLINE_IMAGE';

type ImageProps = ComponentProps<'img'>;

export function imageSize({ typeSpecificProps }: InlineAttachment) {
  const { width, height } = (typeSpecificProps ?? {}) as { width?: unknown; height?: unknown };
  const size = { width: Number(width), height: Number(height) };
  return size.width && size.height ? size : undefined;
}

const leadingNumber = (length?: string | number) => Number.parseFloat(String(length)) || undefined;

/** Applies the author's size, or else the file's, preserving the file's aspect ratio. */
function sized(image: ImageProps, file: { width: number; height: number }): ImageProps {
  const { style } = image;
  const isSizedOtherwise = [image.width, image.height, style?.height].some(leadingNumber);
  const width = leadingNumber(style?.width) ?? (isSizedOtherwise ? undefined : file.width);
  if (!width)
    return { ...image, style: { aspectRatio: `${file.width} / ${file.height}`, ...style } };
  const size = { width, height: (file.height / file.width) * width };
  return { ...image, ...size, style: { ...style, ...size } };
}

/**
 * Resolves an `INLINE_IMAGE:<id>` source to its attachment; undefined for other images. The image
 * reserves its space before loading. An unknown attachment gets no `src`, so nothing is requested.
 */
export function resolveInlineImage(
  attributes: Record<string, string>,
  attachments?: readonly InlineAttachment[] | null,
) {
  const { src = '' } = attributes;
  if (!src.includes(MARKER)) return undefined;
  const id = Number.parseInt(src.slice(src.lastIndexOf(':') + 1), 10);
  const attachment = attachments?.find((one) => one.id === id);
  const size = attachment && imageSize(attachment);
  const image = {
    ...attributesToProps(attributes),
    src: attachment?.url,
    // The author's own text, if there is any.
    alt: attributes.alt || describeImage(attachment ?? {}),
  };
  return <InlineImage {...withAspectRatio(size ? sized(image, size) : image)} />;
}
