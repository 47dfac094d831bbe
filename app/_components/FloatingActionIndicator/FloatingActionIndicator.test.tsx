import { act, fireEvent, screen } from '@testing-library/react';
import { history } from 'app/_helpers/history';
import { renderAs } from 'app/testing/renderAs';
import { useEffect } from 'react';
import { expect, it } from 'vitest';
import { FloatingActionIndicator } from './FloatingActionIndicator';
import {
  FloatingActionIndicatorContextProvider,
  useFloatingActionIndicatorContext,
} from './FloatingActionIndicatorContext';

function EditingScreen() {
  const bar = useFloatingActionIndicatorContext();
  const { setSettings, setIsActive, setIsSavable } = bar ?? {};
  useEffect(() => {
    setSettings?.({
      labelId: 'edit_menu',
      actions: [
        { id: 'save', label: 'Save' },
        {
          id: 'revert',
          label: 'Revert',
          hideOnPathnameMatch: ['/branding'],
          onClick: () => setIsActive?.(false),
        },
      ],
    });
    setIsSavable?.(false);
    setIsActive?.(true);
  }, [setSettings, setIsSavable, setIsActive]);
  return <input aria-label="Name" />;
}

const renderBar = () =>
  renderAs(
    'ada',
    <FloatingActionIndicatorContextProvider>
      <EditingScreen />
      <FloatingActionIndicator />
    </FloatingActionIndicatorContextProvider>,
  );

it('hides actions by path, and disables Save while saving is not possible', async () => {
  await renderBar();
  const isDisabled = (name: string) =>
    screen.getByRole<HTMLButtonElement>('button', { name }).disabled;
  expect([isDisabled('Save'), isDisabled('Revert')]).toEqual([true, false]);
  await act(async () => history.push('/branding'));
  expect(screen.queryByRole('button', { name: 'Revert' })).toBeNull();
});

it('returns the focus to the field when its button ends the mode', async () => {
  await renderBar();
  screen.getByRole('textbox').focus();
  const revert = screen.getByRole('button', { name: 'Revert' });
  revert.focus();
  fireEvent.click(revert);
  expect(document.activeElement).toBe(screen.getByRole('textbox'));
});
