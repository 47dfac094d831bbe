import { darken, getColorInfo, lighten } from './colors';
import { standingOut, TEXT_CONTRAST } from './contrast';
import { themeOf } from './themed';

type BrandColor = 'primary' | 'derivedSecondary';

const LIGHT_TEXT = '#ffffff';
const STEPS = [0.15, 0.3, 0.45, 0.6, 0.75];

/** The colour itself where it reads on the background, or else as much lighter or darker as it takes. */
export function readableOn(background: string, color: string): string {
  try {
    const move = getColorInfo(background).contrast === LIGHT_TEXT ? lighten : darken;
    const moved = STEPS.map((share) => move(color, share));
    return standingOut([color, ...moved], background, TEXT_CONTRAST);
  } catch {
    return color;
  }
}

/** A brand colour for words in a text. Organisations choose it with white paper in mind, not the dark theme. */
export const wordsIn = (brand: BrandColor) => (props: Parameters<typeof themeOf>[0]) => {
  const { color } = themeOf(props);
  return readableOn(color.neutral[100], color[brand]);
};
