import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { defaultTheme } from 'lib/theme/theme';
import { expect, test, vi } from 'vitest';
import { UserConfirmation } from './UserConfirmation';

const settings = {
  app: { app_name: 'Acme', quibp_id: 1 },
  availableLanguages: [],
  theme: defaultTheme,
  languageMap: {},
  userLanguageCode: 'default',
  isAuthenticatedVersion: true,
};

const press = (name: string) => () => fireEvent.click(screen.getByRole('button', { name }));

test.each([
  ['Confirm', press('Confirm'), true],
  ['Cancel', press('Cancel'), false],
  ['Escape', () => fireEvent.keyDown(document, { key: 'Escape' }), false],
])('%s answers the question once, and nothing of it stays', async (_, choose, leave) => {
  const answer = vi.fn();
  act(() => void UserConfirmation('Lose your changes?', answer, defaultTheme, settings));
  // The dialog's code loads on demand, which takes a busy machine any length of time.
  await act(() => vi.dynamicImportSettled());
  await screen.findByText('Lose your changes?');
  act(() => void choose());
  await waitFor(() =>
    expect(document.querySelector('[custom-confirmation-navigation], [role=dialog]')).toBeNull(),
  );
  expect(answer.mock.calls).toEqual([[leave]]);
});
