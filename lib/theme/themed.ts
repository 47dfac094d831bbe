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

/** Errors have the primary colour in an organisation that chose none for them. */
export const errorColor = (props: Themed) => {
  const { errorColor: chosen, primary } = themeOf(props).color;
  return chosen || primary;
};

/** A surface that holds cards. In the dark theme every shade of the palette is lighter than they. */
const surface = (shade: Shade, darkShare: string) => (props: Themed) =>
  `
  background: ${neutral(shade)(props)};
  background: light-dark(
    ${neutral(shade)(props)},
    color-mix(in srgb, ${neutral(50)(props)} ${darkShare}, black)
  );
`;
export const pageBackground = surface(200, '50%');
/** Between the page and the cards. */
export const listBackground = surface(50, '75%');
