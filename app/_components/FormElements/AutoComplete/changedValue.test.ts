import { getSearchHashtagEntity } from 'app/vantor/hooks/search/searchEntities';
import { expect, test } from 'vitest';
import { changedValue, NO_LIMIT } from './changedValue';

const [a, b, c] = ['a', 'b', 'c'].map((tag) => getSearchHashtagEntity({ tag }));

test.each([
  ['a choice', [a, b], NO_LIMIT, [a, b]],
  ['a choice beyond the limit', [a, b, c], 2, undefined],
  ['a choice that replaces the single selection', [a, b], 1, [b]],
])('%s', (_, proposed, limit, value) => {
  const entries = proposed.flatMap((one) => one ?? []);
  expect(changedValue(entries, limit)).toEqual(value);
});
