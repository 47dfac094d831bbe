import { getColorInfo } from 'lib/theme/colors';

export interface ColorValue {
  /** Six digits without "#". With an `error`, those of the colour before anything was typed, if any. */
  hex: string;
  /** Set when the typed text is not a colour. */
  error?: string;
  /** That text. */
  text?: string;
}

/** A colour in the form in which it is stored. */
export const toColorText = (color: ColorValue | string) =>
  typeof color === 'string' ? color : color.hex && `#${color.hex}`;

/** The six digits of an rgb() or hex colour, whose "#" is optional. Null for any other text. */
export function parseHex(text: string) {
  try {
    return getColorInfo(text.trim().replace(/^(?=[\da-f]+$)/i, '#')).hexString.slice(1);
  } catch {
    return null;
  }
}
