import { expect, test } from 'vitest';
import { readItems } from './readItems';

test.each([
  [[true, true, false, false], 'AB|CD'],
  [[true, true], 'AB'],
  [[false, false], '|AB'],
  [[], ''],
])('views since the edit %j are listed as "%s"', (flags, rows) => {
  const views = flags.map((sinceEdit, id) => ({
    user: { id, displayName: 'ABCD'[id] },
    sinceEdit,
  }));
  const values = readItems(views, '|').map(({ value }) => value);
  expect(values.join('')).toBe(rows);
});
