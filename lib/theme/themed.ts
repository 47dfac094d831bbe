import { defaultTheme, type Shade, type Theme } from './theme';

interface Themed {
  theme: Partial<Theme>;
}

/**
 * The current theme, or the default one outside a ThemeProvider, where Emotion passes an empty
 * object.
 */
export const themeOf = ({ theme }: Themed): Theme =>
  theme.color ? (theme as Theme) : defaultTheme;

export const neutral = (shade: Shade) => (props: Themed) => themeOf(props).color.neutral[shade];
export const white = (props: Themed) => themeOf(props).color.white;
