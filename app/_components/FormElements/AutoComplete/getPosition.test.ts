import { expect, test } from 'vitest';
import { getPosition } from './getPosition';

test.each([
  [undefined, 0, 'top'],
  [300, 500, 'inTransit'],
  [850, 900, 'fetchMore'],
  [950, 900, 'inTransit'],
  [undefined, 950, 'inTransit'],
  [0, 999.5, 'bottom'],
])('from %s to %s', (previousScrollTop, scrollTop, position) => {
  const list = { clientHeight: 350, scrollHeight: 1350, parentHeight: 350 };
  expect(getPosition({ ...list, previousScrollTop, scrollTop })).toBe(position);
});
