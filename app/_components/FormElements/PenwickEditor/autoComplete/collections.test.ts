import { getSearchHashtagEntity } from 'app/vantor/hooks/search/searchEntities';
import { expect, test, vi } from 'vitest';
import { getSearchCollection } from './collections';

test('searches at both ends of a burst, and narrows its results meanwhile or if a search fails', async () => {
  vi.useFakeTimers();
  const search = vi
    .fn()
    .mockResolvedValueOnce(['tin', 'tea'].map((tag) => getSearchHashtagEntity({ tag })))
    .mockRejectedValueOnce(new Error('offline'));
  const { values } = getSearchCollection({
    trigger: '#',
    search,
    toSuggestion: ({ label }) => ({ row: () => label, pick: () => label }),
  });
  const offers: string[][] = [];
  for (const text of ['', 't', 'te', 'tea']) {
    values(text, (suggestions) => offers.push(suggestions.map(({ row }) => row())));
    await vi.advanceTimersByTimeAsync(499);
  }
  await vi.runAllTimersAsync();
  expect(search.mock.calls).toEqual([[''], ['tea']]);
  expect(offers).toEqual([[], ['tin', 'tea'], ['tin', 'tea'], ['tea'], ['tea']]);
});
