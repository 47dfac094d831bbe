import { act } from '@testing-library/react';
import { renderHookAs } from 'app/testing/renderAs';
import { expect, test } from 'vitest';
import { useCachedLazySearch } from './useCachedLazySearch';

test('overlapping searches each resolve, and kept results last until the room changes', async () => {
  const { control, result, rerender } = await renderHookAs(
    'ada',
    (roomId: number) => useCachedLazySearch({ type: 'user', roomId }),
    { initialProps: 1 },
  );
  const search = (text: string) => result.current.cachedSearch(text);
  const requests = () => control.calls('SearchWithPagination').length;

  const [ada, jun] = await act(() => Promise.all([search('okonkwo'), search('hoshino')]));
  expect([ada[0]?.id, jun[0]?.id]).toEqual(['user-1', 'user-4']);

  await act(() => search('hoshino'));
  const before = requests();
  await act(() => search('Hoshino'));
  expect(requests()).toBe(before);

  rerender(2);
  await act(() => search('Hoshino'));
  expect(requests()).toBe(before + 1);
});
