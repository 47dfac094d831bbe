import { getColorInfo } from 'lib/theme/colors';
import { readableOn } from 'lib/theme/readableOn';

/** Colour names in text pasted from word processors. Our editor only writes numeric colours. */
const NAMED: Record<string, string> = {
  black: '#000000',
  windowtext: '#000000',
  white: '#ffffff',
  silver: '#c0c0c0',
  gray: '#808080',
  red: '#ff0000',
  maroon: '#800000',
  yellow: '#ffff00',
  olive: '#808000',
  lime: '#00ff00',
  green: '#008000',
  aqua: '#00ffff',
  teal: '#008080',
  blue: '#0000ff',
  navy: '#000080',
  fuchsia: '#ff00ff',
  purple: '#800080',
};

const LIGHT_TEXT = '#ffffff';

function readColor(color = '') {
  try {
    return getColorInfo(NAMED[color.toLowerCase()] ?? color);
  } catch {
    return undefined;
  }
}

export const isDark = (surface: string) => readColor(surface)?.contrast === LIGHT_TEXT;

interface Colors {
  color?: string;
  background?: string;
  backgroundColor?: string;
}

/**
 * Adapts colours chosen for a white page to the dark theme. Text is lightened until it is readable;
 * text with its own background gets a colour that contrasts with that background.
 */
export function colorsOnDark({ color, background, backgroundColor }: Colors, surface: string) {
  const own = readColor(backgroundColor ?? background);
  const below = own?.hexString ?? surface;
  const chosen = readColor(color);
  return {
    surface: below,
    color: chosen ? readableOn(below, chosen.hexString) : (own?.contrast ?? color),
  };
}
