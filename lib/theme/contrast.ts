import { getColorInfo } from './colors';

/** Minimum WCAG AA contrast ratios. */
export const TEXT_CONTRAST = 4.5;
export const ICON_CONTRAST = 3;

/** Relative luminance, from 0 to 1. */
function luminance(color: string): number {
  const { red, green, blue } = getColorInfo(color).rgb;
  const linear = (channel: number) => {
    const share = channel / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  };
  return 0.2126 * linear(red) + 0.7152 * linear(green) + 0.0722 * linear(blue);
}

/** WCAG contrast ratio, from 1 (same colour) to 21 (black on white). */
function contrastRatio(color: string, other: string): number {
  const [dark = 0, light = 0] = [luminance(color), luminance(other)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

/**
 * Returns the first colour with enough contrast against `from`, or else the last. If a colour can't
 * be parsed, which happens with stored palettes, returns the first.
 */
export function pickContrasting(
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
