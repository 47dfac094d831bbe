import { darken, getColorInfo, lighten } from './colors';
import { pickContrasting, TEXT_CONTRAST } from './contrast';
import { errorColor, themeOf } from './themed';

type BrandColor = 'primary' | 'derivedSecondary';

const LIGHT_TEXT = '#ffffff';
const STEPS = [0.15, 0.3, 0.45, 0.6, 0.75];

/** Lightens or darkens a colour just enough to be readable on the background. */
export function readableOn(background: string, color: string, contrast = TEXT_CONTRAST): string {
  try {
    const move = getColorInfo(background).contrast === LIGHT_TEXT ? lighten : darken;
    const moved = STEPS.map((share) => move(color, share));
    return pickContrasting([color, ...moved], background, contrast);
  } catch {
    return color;
  }
}

/** A brand colour for text, adjusted for contrast: it may be unreadable in the dark theme. */
export const brandTextColor = (brand: BrandColor) => (props: Parameters<typeof themeOf>[0]) => {
  const { color } = themeOf(props);
  return readableOn(color.neutral[100], color[brand]);
};

const DISCERNIBLE = 1.5;

/** A shadow that is the edge of something filled in a brand colour which cards hardly differ from. */
export const brandEdge = (props: Parameters<typeof themeOf>[0]) => {
  const { white, primary } = themeOf(props).color;
  const edge = readableOn(white, primary, DISCERNIBLE);
  return edge === primary ? '0 0 transparent' : `inset 0 0 0 1px ${edge}`;
};

/** For what is filled in the colour of errors. */
export const errorFill = (props: Parameters<typeof themeOf>[0]) =>
  `background: ${errorColor(props)}; color: ${getColorInfo(errorColor(props)).contrast};`;

/** The colour of errors, adjusted for text in the same way as a brand colour. */
export const errorTextColor = (props: Parameters<typeof themeOf>[0]) =>
  readableOn(themeOf(props).color.neutral[100], errorColor(props));
