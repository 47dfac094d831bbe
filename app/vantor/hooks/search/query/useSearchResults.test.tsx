import { act, waitFor } from '@testing-library/react';
import { renderHookAs } from 'app/testing/renderAs';
import { expect, test } from 'vitest';
import { useSearchResults } from './useSearchResults';

test('keeps results of different kinds that share an id when pages are joined', async () => {
  const { result } = await renderHookAs('ada', () => useSearchResults());
  await act(() => result.current.getSearchResults('q=t&adv_sort_relevance=1&'));
  for (const count of [40, 60]) {
    await act(() => result.current.fetchMore());
    await waitFor(() => expect(result.current.data).toHaveLength(count));
  }
  expect(new Set(result.current.data?.map(({ id }) => id)).size).toBeLessThan(60);
});
