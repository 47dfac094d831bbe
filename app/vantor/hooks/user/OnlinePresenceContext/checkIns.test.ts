import { expect, test } from 'vitest';
import { afterSign, type CheckIn, withoutStale } from './checkIns';

const sign = (userId: number, timestamp: number, type = 'checkIn'): CheckIn => ({
  userId,
  timestamp,
  type,
});

test('a member is there from the latest check-in until any other sign', () => {
  const both = [sign(7, 10), sign(8, 20), sign(7, 30)].reduce<readonly CheckIn[]>(afterSign, []);
  expect(both).toEqual([sign(8, 20), sign(7, 30)]);
  expect(afterSign(both, sign(7, 40, 'checkOut'))).toEqual([sign(8, 20)]);
});

test('only check-ins older than 65 seconds are stale', () => {
  const checkIns = [sign(1, 900), sign(2, 935), sign(3, 940)];
  expect(withoutStale(checkIns, 1000).map(({ userId }) => userId)).toEqual([2, 3]);
});
