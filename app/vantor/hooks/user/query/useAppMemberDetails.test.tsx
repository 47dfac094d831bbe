/*
 * Renders the table hook and the CSV hook together as `ada`, then checks the state before loading,
 * the loaded page and the mails that `control` has recorded.
 */
import { act, waitFor } from '@testing-library/react';
import { renderHookAs } from 'app/testing/renderAs';
import { expect, test } from 'vitest';
import { useAppMemberDetails } from './useAppMemberDetails';
import { useAppMemberDetailsCSV } from './useAppMemberDetailsCSV';

test('the total counts all matches, and every request for the CSV sends a mail', async () => {
  const { result, control } = await renderHookAs('ada', () => ({
    page: useAppMemberDetails({ searchValue: 'tarn', cursor: 1, take: 2 }).data,
    ...useAppMemberDetailsCSV(),
  }));
  // Nothing has loaded yet, so the hook's fallbacks show. `cursor` is still undefined, which
  // `toEqual` ignores.
  expect(result.current.page).toEqual({ appMemberDetails: [], totalMembers: 0 });
  await waitFor(() => expect(result.current.page.appMemberDetails).toHaveLength(2));
  // The page holds two rows, so a total above 4 can't be the page's own length.
  expect(result.current.page.totalMembers).toBeGreaterThan(4);

  const ask = () => act(() => result.current.getAppMemberDetailsCSV({ email: 'ada@a.example' }));
  await ask();
  await ask();
  expect(control.mails.map(({ csv }) => csv?.includes('Jun Hoshino'))).toEqual([true, true]);
});
