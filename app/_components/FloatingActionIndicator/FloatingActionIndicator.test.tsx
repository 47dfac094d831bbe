import { act, fireEvent, screen } from '@testing-library/react';
import { history } from 'app/_helpers/history';
import { renderAs } from 'app/testing/renderAs';
import { useEffect } from 'react';
import { expect, it, vi } from 'vitest';
import { FloatingActionIndicator } from './FloatingActionIndicator';
import {
  FloatingActionIndicatorContextProvider,
  useFloatingActionIndicatorContext,
} from './FloatingActionIndicatorContext';

const onSave = vi.fn();

function EditingScreen() {
  const bar = useFloatingActionIndicatorContext();
  const { setSettings, setIsActive, setIsSavable } = bar ?? {};
  useEffect(() => {
    setSettings?.({
      labelId: 'edit_menu',
      actions: [
        { id: 'save', label: 'Save', onClick: onSave },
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
  return (
    <main tabIndex={-1}>
      <input aria-label="Name" />
      <button type="button" onClick={() => setIsActive?.(true)}>
        Edit
      </button>
    </main>
  );
}

const renderBar = () =>
  renderAs(
    'ada',
    <FloatingActionIndicatorContextProvider>
      <EditingScreen />
      <FloatingActionIndicator />
    </FloatingActionIndicatorContextProvider>,
  );

it('hides actions by path, and disables Save, with its focus, while saving is not possible', async () => {
  await renderBar();
  const save = screen.getByRole('button', { name: 'Save' });
  expect(save.ariaDisabled).toBe('true');
  save.focus();
  fireEvent.click(save);
  expect(onSave).not.toHaveBeenCalled();
  expect(document.activeElement).toBe(save);
  await act(async () => history.push('/branding'));
  expect(screen.queryByRole('button', { name: 'Revert' })).toBeNull();
});

it.each([
  ['the field', 'textbox', 'textbox', 'Name'],
  ['the screen, and not to another button,', 'button', 'main', 'Revert'],
])('returns the focus to %s when its button ends the mode', async (_, from, to, later) => {
  await renderBar();
  screen.getAllByRole(from)[0]?.focus();
  const revert = screen.getByRole('button', { name: 'Revert' });
  revert.focus();
  fireEvent.click(revert);
  expect(document.activeElement).toBe(screen.getByRole(to));
  // The mode goes on, as after a refused save.
  fireEvent.click(screen.getByRole('button', { name: 'Edit' }));
  const { activeElement } = document;
  expect(activeElement?.ariaLabel ?? activeElement?.textContent).toBe(later);
});
