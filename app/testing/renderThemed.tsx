import { render } from '@testing-library/react';
import { KitTheme } from 'app/Root/KitTheme';
import { ThemeProvider } from 'lib/styling';
import { defaultTheme } from 'lib/theme/theme';
import type { ReactNode } from 'react';

export const Themed = ({ children }: { children: ReactNode }) => (
  <ThemeProvider theme={defaultTheme}>
    <KitTheme>{children}</KitTheme>
  </ThemeProvider>
);

/** Renders a control that needs nothing but the theme. It loads much faster than `renderAs`. */
export const renderThemed = (ui: ReactNode) => render(ui, { wrapper: Themed });
