import { expect, test } from 'vitest';
import { applyPresenceEvent, type CheckIn, withoutStale } from './checkIns';

const event = (userId: number, timestamp: number, type = 'checkIn'): CheckIn => ({
  userId,
  timestamp,
  type,
});

test('a member is online from their latest check-in until any other event', () => {
  const both = [event(7, 10), event(8, 20), event(7, 30)].reduce<readonly CheckIn[]>(
    applyPresenceEvent,
    [],
  );
  expect(both).toEqual([event(8, 20), event(7, 30)]);
  expect(applyPresenceEvent(both, event(7, 40, 'checkOut'))).toEqual([event(8, 20)]);
});

test('only check-ins older than 65 seconds are stale', () => {
  const checkIns = [event(1, 900), event(2, 935), event(3, 940)];
  expect(withoutStale(checkIns, 1000).map(({ userId }) => userId)).toEqual([2, 3]);
});
