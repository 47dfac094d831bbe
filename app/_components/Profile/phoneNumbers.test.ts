import { expect, test } from 'vitest';
import { isPhoneNumber } from './phoneNumbers';

test.each([
  [true, '212-555-0134'],
  [true, 'Office +1 212.555.0134 ext. 12'],
  [true, '2125150134 x4'],
  [true, '+44 20-7946 0958'],
  [true, '(+49)30 1234 5678, mornings'],
  [false, '(212) 555-0134'],
  [false, '211-555-0134'],
  [false, '212-511-0134'],
  [false, '212-555-0134 or so'],
  [false, 'Room 12'],
])('%s for %s', (expected, text) => {
  expect(isPhoneNumber(text)).toBe(expected);
});
