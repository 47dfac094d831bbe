import { attributesToProps } from 'html-react-parser';
import { InlineImage } from './InlineImage';

/** A file of the post or comment that the text belongs to. */
export interface InlineAttachment {
  id: number;
  url: string;
  /** Of a picture: `width` and `height` in pixels. */
  typeSpecificProps?: unknown;
}

const MARKER = 'INLINE_IMAGE';
const CHOSEN_WIDTH = /(?:^|;)\s*width:\s*([\d.]+)/i;

export function pictureSize({ typeSpecificProps }: InlineAttachment) {
  const { width, height } = (typeSpecificProps ?? {}) as { width?: unknown; height?: unknown };
  const size = { width: Number(width), height: Number(height) };
  return size.width && size.height ? size : undefined;
}

/**
 * The picture that an image with the marker stands for, or nothing for every other image. It takes its
 * room before it has loaded; one whose file is not known asks the server for nothing.
 */
export function resolveInlineImage(
  attributes: Record<string, string>,
  attachments?: readonly InlineAttachment[] | null,
) {
  const { src = '', style = '' } = attributes;
  if (!src.includes(MARKER)) return undefined;
  const id = Number.parseInt(src.slice(src.lastIndexOf(':') + 1), 10);
  const attachment = attachments?.find((one) => one.id === id);
  const size = attachment && pictureSize(attachment);
  const chosenWidth = Number.parseFloat(CHOSEN_WIDTH.exec(style)?.[1] ?? '') || undefined;
  const width = chosenWidth ?? size?.width;
  const props = attributesToProps(attributes);
  return (
    <InlineImage
      {...props}
      src={attachment?.url}
      width={width}
      height={width && size && (size.height / size.width) * width}
      style={chosenWidth ? { ...props.style, width: chosenWidth } : props.style}
    />
  );
}
