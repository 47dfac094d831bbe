/*
 * Renders a component inside fixed settings, translations and theme, with no platform to start and
 * no member to sign in. `Themed` is exported too, so a test can use it as a wrapper for its own
 * render calls.
 */
import { render } from '@testing-library/react';
import { TranslationContextProvider } from 'app/_translate/TranslationContext';
import { KitTheme } from 'app/Root/KitTheme';
import { en } from 'lib/phrases/en';
import { ThemeProvider } from 'lib/styling';
import { defaultTheme } from 'lib/theme/theme';
import { StaticSettingsProvider } from 'lib/ui';
import type { ReactNode } from 'react';

/**
 * Kept outside the component, so that each render passes the same object to the provider.
 */
const settings = {
  app: { app_name: 'Test', quibp_id: 1 },
  availableLanguages: [],
  theme: defaultTheme,
  languageMap: {},
  ownPhrases: en,
  userLanguageCode: 'default',
  isAuthenticatedVersion: false,
};

export const Themed = ({ children }: { children: ReactNode }) => (
  <StaticSettingsProvider settings={settings}>
    <TranslationContextProvider>
      <ThemeProvider theme={defaultTheme}>
        <KitTheme>{children}</KitTheme>
      </ThemeProvider>
    </TranslationContextProvider>
  </StaticSettingsProvider>
);

/**
 * Renders a control that needs nothing but the theme and our own phrases. It loads much faster than
 * `renderAs`.
 */
export const renderThemed = (ui: ReactNode) => render(ui, { wrapper: Themed });
