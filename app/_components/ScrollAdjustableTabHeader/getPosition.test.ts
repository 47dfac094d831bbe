import { expect, test } from 'vitest';
import { getPosition } from './getPosition';

const PANEL = 600;
const PARENT = 700;

test.each([
  ['a long list at its start', 0, 2000, 'top'],
  ['pulled beyond its start', -30, 2000, 'top'],
  ['just below its start', 1, 2000, 'inTransit'],
  ['in its last tenth', 1260, 2000, 'fetchMore'],
  ['at its very end', 1400, 2000, 'fetchMore'],
  ['a list that the expanded header would cut off', 0, 700, 'inTransit'],
])('%s', (_, scrollTop, scrollHeight, position) => {
  const panel = { scrollTop, scrollHeight, clientHeight: PANEL };
  expect(getPosition(panel, { clientHeight: PARENT })).toBe(position);
});
