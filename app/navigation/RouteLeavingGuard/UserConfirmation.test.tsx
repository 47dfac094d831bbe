/*
 * Answers the leave prompt in three ways, by either button or the Escape key, and checks the value
 * reported and that the prompt's elements are gone.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { en } from 'lib/phrases/en';
import { defaultTheme } from 'lib/theme/theme';
import { expect, test, vi } from 'vitest';
import { UserConfirmation } from './UserConfirmation';

const settings = {
  app: { app_name: 'Acme', quibp_id: 1 },
  availableLanguages: [],
  theme: defaultTheme,
  languageMap: {},
  ownPhrases: en,
  userLanguageCode: 'default',
  isAuthenticatedVersion: true,
};

/**
 * Returns a function, so the button is looked up when the case runs; the table is built before any
 * prompt exists.
 */
const click = (name: string) => () => fireEvent.click(screen.getByRole('button', { name }));

test.each([
  ['Confirm', click('Confirm'), true],
  ['Cancel', click('Cancel'), false],
  ['Escape', () => fireEvent.keyDown(document, { key: 'Escape' }), false],
])('%s calls back once and unmounts the prompt', async (_, choose, leave) => {
  const respond = vi.fn();
  act(() => void UserConfirmation('Lose your changes?', respond, defaultTheme, settings));
  // The dialog is lazy-loaded, which can outlast findBy's timeout on a busy machine.
  await act(() => vi.dynamicImportSettled());
  await screen.findByText('Lose your changes?');
  act(() => void choose());
  await waitFor(() =>
    expect(document.querySelector('[custom-confirmation-navigation], [role=dialog]')).toBeNull(),
  );
  // Comparing the whole list of calls also catches a second answer, such as a false when the
  // dialog closes after a confirmation.
  expect(respond.mock.calls).toEqual([[leave]]);
});
