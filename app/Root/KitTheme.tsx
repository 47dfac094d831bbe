import { ThemeProvider } from '@emotion/react';
import DefaultPropsProvider from '@mui/material/DefaultPropsProvider';
import { createTheme, THEME_ID } from '@mui/material/styles';
import type { ReactNode } from 'react';

const theme = createTheme({ typography: { fontFamily: "'Assistant', sans-serif" } });
const defaultProps = { MuiButtonBase: { disableRipple: true } };

/**
 * The form-control kit, fitted to this client. Its theme stands under an id of its own, so that the
 * organisation's stays in reach below it. The kit's own provider would bring colour schemes along, which
 * nobody here switches.
 */
export const KitTheme = ({ children }: { children: ReactNode }) => (
  <ThemeProvider theme={(organisation) => ({ ...organisation, [THEME_ID]: theme })}>
    <DefaultPropsProvider value={defaultProps}>{children}</DefaultPropsProvider>
  </ThemeProvider>
);
