import { getSearchHashtagEntity } from 'app/vantor/hooks/search/searchEntities';
import { expect, test } from 'vitest';
import { changedValue, NO_LIMIT } from './changedValue';
import { generateUnknownOption } from './entries';

const [a, b, c] = ['a', 'b', 'c'].map((tag) => getSearchHashtagEntity({ tag }));
const typed = generateUnknownOption('a');

test.each([
  ['a choice', [a, b], NO_LIMIT, false, [a, b]],
  ['a choice beyond the limit', [a, b, c], 2, false, undefined],
  ['a choice that replaces the single selection', [a, b], 1, false, [b]],
  ['text that may become an entry', [b, 'a'], NO_LIMIT, true, [b, typed]],
  ['text that is chosen already', [typed, 'a'], NO_LIMIT, true, undefined],
  ['text that is only searched for', [b, 'a'], NO_LIMIT, false, undefined],
])('%s', (_, proposed, limit, allowCreateOption, value) => {
  const entries = proposed.flatMap((one) => one ?? []);
  expect(changedValue(entries, { limit, allowCreateOption })).toEqual(value);
});
