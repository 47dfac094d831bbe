import type { SvgIconType } from 'app/types/generated/schemaEnums';

/** A designed icon as it is stored. An empty colour means the theme's own, chosen when it's drawn. */
export interface SvgIcon {
  /** Key in the icon set, like "faGlobe"; null only while the icon is being designed. */
  name: string | null;
  type?: SvgIconType | null;
  color?: string | null;
  /** Of the second layer of a two-tone icon. */
  secondaryColor?: string | null;
  backgroundColor?: string | null;
  spin?: boolean | null;
}

/** Everything but a square is round. */
export type IconBorder = 'round' | 'square';
