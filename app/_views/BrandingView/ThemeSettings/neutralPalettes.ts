/*
 * Offers the ready-made neutral palettes and translates both ways between an option's value and
 * its eight shades. "custom" has no entry in the table: asking for its shades gives the default
 * ones, and shades that match no entry are reported as custom.
 */
import { blueGrey, brown, deepPurple, grey } from '@mui/material/colors';
import { defaultNeutralPalette, type NeutralPalette } from 'lib/theme/theme';
import type { EditedNeutrals } from '../workingColors';

type Family = Record<keyof typeof grey, string>;

/**
 * Drops the family's 400 and 700, so the darker steps shift: 400 takes the family's 500, 500 its
 * 600, 600 its 800 and 700 its darkest, 900.
 */
const neutralsOf = (family: Family): NeutralPalette => ({
  50: family[50],
  100: family[100],
  200: family[200],
  300: family[300],
  400: family[500],
  500: family[600],
  600: family[800],
  700: family[900],
});

const palettes: Record<string, NeutralPalette> = {
  default: defaultNeutralPalette,
  blueGrey: neutralsOf(blueGrey),
  brown: neutralsOf(brown),
  deepPurple: neutralsOf(deepPurple),
  grey: neutralsOf(grey),
};

export const CUSTOM = 'custom';

export const OPTIONS = [
  { value: 'default', labelId: 'palette_default' },
  { value: 'blueGrey', labelId: 'palette_blue_grey' },
  { value: 'brown', labelId: 'palette_brown' },
  { value: 'deepPurple', labelId: 'palette_deep_purple' },
  { value: 'grey', labelId: 'palette_grey' },
  { value: CUSTOM, labelId: 'palette_custom' },
] as const;

/** The shades of an option. A custom palette starts with the default ones. */
export const getHueNeutralPalette = (option: string) => palettes[option] ?? defaultNeutralPalette;

/** The option with exactly these shades, down to their letter case. */
export function getSelectedColorFromNeutralPalette(palette: EditedNeutrals) {
  // Integer keys serialise in ascending order, so only the values decide. An entry held as an
  // object never equals a text shade and leads to custom.
  const text = JSON.stringify(palette);
  const isSame = (option: string) => JSON.stringify(palettes[option]) === text;
  return Object.keys(palettes).find(isSame) ?? CUSTOM;
}
