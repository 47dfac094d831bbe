/*
 * Nests an MUI theme inside the app's own theme, so that both kinds of component below read their
 * colours from one provider.
 */
import { createTheme, THEME_ID } from '@mui/material/styles';
import { ThemeProvider, useDarkMode, useTheme } from 'lib/styling';
import { readableOn } from 'lib/theme/readableOn';
import { type ReactNode, useMemo } from 'react';

/** Gives large MUI widgets the organisation's colours, also in their tooltips and menus. */
export function KitPalette({ children }: { children: ReactNode }) {
  const theme = useTheme();
  const [isDark] = useDarkMode();
  const withPalette = useMemo(() => {
    const { primary, white, neutral } = theme.color;
    const kit = createTheme({
      typography: { fontFamily: theme.font.family },
      palette: {
        mode: isDark ? 'dark' : 'light',
        primary: { main: readableOn(white, primary) },
        background: { default: white, paper: white },
        text: { primary: neutral[600], secondary: neutral[500] },
        divider: neutral[200],
      },
    });
    // MUI looks for its theme under `THEME_ID` first, so the app's own keys stay as they are for
    // styled components. The memo keeps this object's identity until the theme or mode changes.
    return { ...theme, [THEME_ID]: kit };
  }, [theme, isDark]);
  return <ThemeProvider theme={withPalette}>{children}</ThemeProvider>;
}
