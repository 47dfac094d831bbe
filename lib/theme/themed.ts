import { defaultTheme, type Shade, type Theme } from './theme';

interface Themed {
  theme: Partial<Theme>;
}

/**
 * The theme at hand. What is drawn before any theme is known, or outside its provider, gets the
 * default one: the style library hands an empty record there.
 */
export const themeOf = ({ theme }: Themed): Theme =>
  theme.color ? (theme as Theme) : defaultTheme;

export const neutral = (shade: Shade) => (props: Themed) => themeOf(props).color.neutral[shade];
export const white = (props: Themed) => themeOf(props).color.white;
