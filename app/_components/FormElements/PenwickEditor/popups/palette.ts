import type { Theme } from 'lib/styling';

/** The palette entry that clears a colour. */
export const REMOVE = 'REMOVE';
export const PALETTE_COLUMNS = 7;

const DEFAULT_PENWICK_COLORS = [
  ...'#61BD6D #1ABC9C #54ACD2 #2C82C9 #9365B8 #475577 #CCCCCC'.split(' '),
  ...'#41A85F #00A885 #3D8EB9 #2969B0 #553982 #28324E #000000'.split(' '),
  ...'#F7DA64 #FBA026 #EB6B56 #E25041 #A38F84 #EFEFEF #FFFFFF'.split(' '),
  ...'#FAC51C #F37934 #D14841 #B8312F #7C706B #D1D5D8'.split(' '),
  REMOVE,
];

/** Empty entries are gaps, which give the brand colours a row of their own. */
export const getPalette = ({ color }: Theme, customColors?: string[] | null) =>
  customColors
    ? [...customColors, REMOVE]
    : [color.primary, color.secondary, '', '', '', '', '', ...DEFAULT_PENWICK_COLORS];
