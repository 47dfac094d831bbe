/*
 * Checks what an administrator in edit mode sees while a setting loads, when it hides the element
 * from them, and when reading it fails. The setting, user and edit mode are mocked.
 */
import { act, screen } from '@testing-library/react';
import { renderThemed } from 'app/testing/renderThemed';
import { expect, it, vi } from 'vitest';
import { ShowHideWrapper } from './ShowHideWrapper';

/**
 * Hoisted because `vi.mock` factories are lifted above ordinary declarations.
 */
const useSettingMock = vi.hoisted(() => vi.fn());

vi.mock('app/vantor/hooks/settings/query/useShowHideSetting', () => ({
  useShowHideSetting: useSettingMock,
}));
vi.mock('app/vantor/hooks/user/query/useUser', () => ({ useUser: () => ({ data: { id: 4 } }) }));
// The rest of the module stays real, since the wrapper also reads `ModeType` from it.
vi.mock('app/navigation/contexts/EditThemeContext', async (original) => ({
  ...(await original<object>()),
  useEditThemeContext: () => ({ mode: 'edit' }),
}));

const hiddenFromMe = { showExclude: [{ type: 'user', id: 4 }] };

it.each([
  ['is loading', { loading: true }, { element: false, marks: false }],
  ['hides the element from the editor', { data: hiddenFromMe }, { element: true, marks: true }],
  ['could not be read', { error: new Error('Refused') }, { element: true, marks: false }],
])('editing a setting that %s', async (_case, state, expected) => {
  useSettingMock.mockReturnValue(state);
  renderThemed(<ShowHideWrapper id="app-logo">Logo</ShowHideWrapper>);
  // The edit marks are loaded lazily, so their button would be missing without this wait.
  await act(() => vi.dynamicImportSettled());
  expect({
    element: screen.queryByText('Logo') !== null,
    marks: screen.queryByRole('button') !== null,
  }).toEqual(expected);
});
