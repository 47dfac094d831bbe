import { act, render, screen } from '@testing-library/react';
import { ThemeProvider } from 'lib/styling';
import { defaultTheme } from 'lib/theme/theme';
import { expect, it, vi } from 'vitest';
import { ShowHideWrapper } from './ShowHideWrapper';

const useSettingMock = vi.hoisted(() => vi.fn());

vi.mock('app/vantor/hooks/settings/query/useShowHideSetting', () => ({
  useShowHideSetting: useSettingMock,
}));
vi.mock('app/vantor/hooks/user/query/useUser', () => ({ useUser: () => ({ data: { id: 4 } }) }));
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
  render(
    <ThemeProvider theme={defaultTheme}>
      <ShowHideWrapper id="app-logo">Logo</ShowHideWrapper>
    </ThemeProvider>,
  );
  await act(() => vi.dynamicImportSettled());
  expect({
    element: screen.queryByText('Logo') !== null,
    marks: screen.queryByRole('button') !== null,
  }).toEqual(expected);
});
