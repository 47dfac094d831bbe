import type { CSSProperties } from 'react';

interface VideoSize {
  width?: number | string;
  height?: number | string;
}

const TALLEST = 400;
const TALLEST_ON_PHONES = 220;
const WIDE = 600;

const pixels = (length?: number | string) => Number.parseInt(String(length), 10) || 0;

/** Sizes a video's container before the video loads, to avoid a layout shift. */
export function videoBox(size: VideoSize, isMobile: boolean): CSSProperties {
  const maxHeight = isMobile ? TALLEST_ON_PHONES : TALLEST;
  const [width, height] = [pixels(size.width), pixels(size.height)];
  if (height > width) return { height: isMobile ? height / 2 : height, maxHeight };
  if (height > TALLEST && width > WIDE) return { height: maxHeight };
  return { aspectRatio: height ? width / height : undefined, maxHeight };
}
