import { ThemeProvider } from '@emotion/react';
import DefaultPropsProvider from '@mui/material/DefaultPropsProvider';
import { createTheme, THEME_ID } from '@mui/material/styles';
import type { ReactNode } from 'react';

const theme = createTheme({ typography: { fontFamily: "'Assistant', sans-serif" } });
const defaultProps = { MuiButtonBase: { disableRipple: true } };

/**
 * The MUI theme, scoped under THEME_ID so that it doesn't shadow the organisation's theme. MUI's
 * own ThemeProvider would bundle colour scheme support, which we don't use.
 */
export const KitTheme = ({ children }: { children: ReactNode }) => (
  <ThemeProvider theme={(organisation) => ({ ...organisation, [THEME_ID]: theme })}>
    <DefaultPropsProvider value={defaultProps}>{children}</DefaultPropsProvider>
  </ThemeProvider>
);
