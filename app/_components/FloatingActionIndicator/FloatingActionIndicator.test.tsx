import { act, screen } from '@testing-library/react';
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
        { id: 'revert', label: 'Revert', hideOnPathnameMatch: ['/branding'] },
      ],
    });
    setIsSavable?.(false);
    setIsActive?.(true);
  }, [setSettings, setIsSavable, setIsActive]);
  return null;
}

it('hides actions by path, and disables Save while saving is not possible', async () => {
  await renderAs(
    'ada',

    <FloatingActionIndicatorContextProvider>
      <EditingScreen />
      <FloatingActionIndicator />
    </FloatingActionIndicatorContextProvider>,
  );
  const isDisabled = (name: string) =>
    screen.getByRole<HTMLButtonElement>('button', { name }).disabled;
  expect([isDisabled('Save'), isDisabled('Revert')]).toEqual([true, false]);
  await act(async () => history.push('/branding'));
  expect(screen.queryByRole('button', { name: 'Revert' })).toBeNull();
});
