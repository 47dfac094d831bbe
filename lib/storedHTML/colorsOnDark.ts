import { getColorInfo } from 'lib/theme/colors';
import { readableOn } from 'lib/theme/readableOn';

/** What word processors call their colours; the editor writes digits. */
const NAMED: Record<string, string> = {
  black: '#000000',
  windowtext: '#000000',
  white: '#ffffff',
  yellow: '#ffff00',
};

const LIGHT_TEXT = '#ffffff';

function readColor(color = '') {
  try {
    return getColorInfo(NAMED[color.toLowerCase()] ?? color);
  } catch {
    return undefined;
  }
}

export const isDark = (paper: string) => readColor(paper)?.contrast === LIGHT_TEXT;

interface Colors {
  color?: string;
  background?: string;
  backgroundColor?: string;
}

/**
 * Authors choose colours on white paper. Where the paper is dark, their words become lighter, and words
 * on a background of their own as dark as the author saw them.
 */
export function colorsOnDark({ color, background, backgroundColor }: Colors, paper: string) {
  const own = readColor(backgroundColor ?? background);
  const below = own?.hexString ?? paper;
  const chosen = readColor(color);
  return {
    paper: below,
    color: chosen ? readableOn(below, chosen.hexString) : (own?.contrast ?? color),
  };
}
