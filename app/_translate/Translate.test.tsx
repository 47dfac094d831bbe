import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { render, renderHook } from '@testing-library/react';
import { useErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { setPageLocale } from 'lib/phrases';
import { de } from 'lib/phrases/de';
import { en, type OwnPhrases } from 'lib/phrases/en';
import { defaultTheme } from 'lib/theme/theme';
import { StaticSettingsProvider } from 'lib/ui';
import type { ReactNode } from 'react';
import { expect, test } from 'vitest';
import { Translate, withTranslateContextProvider } from '.';
import { PhraseError } from './PhraseError';
import { useValueText } from './useValueText';

const missing = { message: 'Group not found', extensions: { code: 'NOT_FOUND' } };

const Phrase = withTranslateContextProvider(() => (
  <Translate id="home_header" defaultText="Hi" extraProps={{ _: 'Hey' }} />
));

const view = (
  languageMap: Record<string, string>,
  children: ReactNode = <Phrase />,
  [userLanguageCode, ownPhrases]: [string, OwnPhrases] = ['default', en],
) => {
  const language = { availableLanguages: [], languageMap, ownPhrases, userLanguageCode };
  const app = { app_name: '', quibp_id: 1 };
  return (
    <StaticSettingsProvider
      settings={{ ...language, app, theme: defaultTheme, isAuthenticatedVersion: false }}
    >
      {children}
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

test.each<[code: string, phrases: OwnPhrases, texts: string[]]>([
  [
    'en-US',
    en,
    [
      'Not Started',
      'Waiting',
      en.action_failed,
      en.action_failed,
      'No such room',
      en.record_missing,
      '"x" is not a user id',
    ],
  ],
  [
    'de-DE',
    de,
    [
      'Nicht begonnen',
      'Waiting',
      de.action_failed,
      de.action_failed,
      'No such room',
      de.record_missing,
      '„x“ ist keine Mitglieder-ID',
    ],
  ],
])(
  'in %s, stored values and errors are worded, except those that only the server knows',
  (code, phrases, texts) => {
    setPageLocale(code);
    const Provider = withTranslateContextProvider(
      ({ children }: { children: ReactNode }) => children,
    );
    const { result } = renderHook(
      () => ({ valueText: useValueText(), errorText: useErrorText() }),
      {
        wrapper: ({ children }) => view({}, <Provider>{children}</Provider>, [code, phrases]),
      },
    );
    const { valueText, errorText } = result.current;
    expect([
      valueText('Not Started'),
      valueText('Waiting'),
      errorText(new Error('Network Error')),
      errorText(new TypeError('No line')),
      errorText(new Error('No such room')),
      errorText(new CombinedGraphQLErrors({ errors: [missing] })),
      errorText(new PhraseError('badge_csv_no_id', { text: 'x' })),
    ]).toEqual(texts);
  },
);
