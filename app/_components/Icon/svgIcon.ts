import type { SvgIconType } from 'app/types/generated/schemaEnums';

/** A designed icon as it is stored. Empty colours fall back to the theme's at render time. */
export interface SvgIcon {
  /** Key in the icon set, like "faGlobe"; null only while the icon is being designed. */
  name: string | null;
  type?: SvgIconType | null;
  color?: string | null;
  /** Colour of the second layer of a two-tone icon. */
  secondaryColor?: string | null;
  backgroundColor?: string | null;
  spin?: boolean | null;
}

/** Everything but a square is round. */
export type IconBorder = 'round' | 'square';
