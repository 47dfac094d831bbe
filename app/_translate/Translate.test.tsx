import { render } from '@testing-library/react';
import { en } from 'lib/phrases/en';
import { defaultTheme } from 'lib/theme/theme';
import { StaticSettingsProvider } from 'lib/ui';
import { expect, test } from 'vitest';
import { Translate, withTranslateContextProvider } from '.';

const Phrase = withTranslateContextProvider(() => (
  <Translate id="home_header" defaultText="Hi" extraProps={{ _: 'Hey' }} />
));

const view = (languageMap: Record<string, string>) => {
  const language = {
    availableLanguages: [],
    languageMap,
    ownPhrases: en,
    userLanguageCode: 'default',
  };
  const app = { app_name: '', quibp_id: 1 };
  return (
    <StaticSettingsProvider
      settings={{ ...language, app, theme: defaultTheme, isAuthenticatedVersion: false }}
    >
      <Phrase />
    </StaticSettingsProvider>
  );
};

test('updates with the settings, and extraProps._ overrides defaultText', () => {
  const { container, rerender } = render(view({}));
  const span = container.querySelector('span.translate');
  expect(span?.textContent).toBe('Hey');
  rerender(view({ home_header: 'Moin' }));
  expect(span?.textContent).toBe('Moin');
});
