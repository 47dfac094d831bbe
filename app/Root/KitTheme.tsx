import { createTheme, THEME_ID, ThemeProvider } from '@mui/material/styles';
import type { ReactNode } from 'react';

/** Under the kit's own id, so that the organisation's theme stays in reach below it. */
const theme = {
  [THEME_ID]: createTheme({
    typography: { fontFamily: "'Assistant', sans-serif" },
    components: { MuiButtonBase: { defaultProps: { disableRipple: true } } },
  }),
};

/** The form-control kit, fitted to this client. */
export const KitTheme = ({ children }: { children: ReactNode }) => (
  <ThemeProvider theme={theme}>{children}</ThemeProvider>
);
