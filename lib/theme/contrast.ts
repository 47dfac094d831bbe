import { getColorInfo } from './colors';

/** What texts need to be read by everybody, and what icons need to be seen. */
export const TEXT_CONTRAST = 4.5;
export const ICON_CONTRAST = 3;

/** How bright a colour looks, from 0 to 1. */
function luminance(color: string): number {
  const { red, green, blue } = getColorInfo(color).rgb;
  const linear = (channel: number) => {
    const share = channel / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  };
  return 0.2126 * linear(red) + 0.7152 * linear(green) + 0.0722 * linear(blue);
}

/** How clearly two colours differ: from 1 for the same one to 21 for black on white. */
function contrastRatio(color: string, other: string): number {
  const [dark = 0, light = 0] = [luminance(color), luminance(other)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

/**
 * The first of some colours that stands out from another one, or else the last. Stored palettes may hold
 * colours that can't be read; then it's the first.
 */
export function standingOut(
  colors: readonly [string, ...string[]],
  from: string,
  contrast: number,
): string {
  try {
    return colors.find((color) => contrastRatio(color, from) >= contrast) ?? colors.at(-1) ?? from;
  } catch {
    return colors[0];
  }
}
