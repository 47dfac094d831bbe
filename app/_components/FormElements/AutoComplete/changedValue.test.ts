import { getSearchHashtagEntity } from 'app/vantor/hooks/search/searchEntities';
import { expect, test } from 'vitest';
import { changedValue, NO_LIMIT } from './changedValue';

const entriesOf = (tags: string) => tags.split('').map((tag) => getSearchHashtagEntity({ tag }));

test.each([
  ['a choice', 'a', 'ab', NO_LIMIT, 'ab'],
  ['a choice beyond the limit', 'ab', 'abc', 2, undefined],
  ['a choice that replaces the single selection', 'a', 'ab', 1, 'b'],
  ['a removal that still leaves too many', 'abcd', 'abc', 2, 'abc'],
  ['the same in a picker for one', 'abc', 'ab', 1, 'ab'],
])('%s', (_, before, proposed, limit, after) => {
  const change = { value: entriesOf(before), entries: entriesOf(proposed), limit };
  expect(
    changedValue(change)
      ?.map(({ label }) => label)
      .join(''),
  ).toBe(after);
});
