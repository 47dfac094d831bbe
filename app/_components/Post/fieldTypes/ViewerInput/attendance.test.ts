/*
 * Checks the rules for an event's capacity, end and lockouts with tables of cases. The current
 * time is an argument of the tested functions, so no timers are faked. Only the time zone is taken
 * from the environment, and it is restored after each test.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { EventDatetimeValue } from '../EventDatetime/EventDatetimeValue';
import { getCapacity, getLockouts, isEventOver } from './attendance';
import type { ViewerInputValue } from './ViewerInputValue';

// `toMatchObject` compares just the listed keys. With 10 seats and 11 attending, -1 are left,
// which still counts as full. A limit of 0 is a limit, whereas an empty text is none.
test.each<[ViewerInputValue, object]>([
  [{}, { isLimited: false, isFull: false }],
  [
    { max_responses: '', total_attending: 99 },
    { isLimited: false, isFull: false },
  ],
  [
    { max_responses: 10, total_attending: 9 },
    { isLimited: true, seatsLeft: 1, isFull: false },
  ],
  [{ max_responses: 10, total_attending: 11 }, { isFull: true }],
  [{ max_responses: 0 }, { isLimited: true, isFull: true }],
  [
    { max_responses: 10, total_attending: 10, viewer_input: 'Attending' },
    { hasLimit: true, isLimited: false, isFull: false },
  ],
])('an event with %j', (value, expected) => {
  expect(getCapacity(value)).toMatchObject(expected);
});

afterEach(() => void vi.unstubAllEnvs());

// The event's day is 12 March, and it ends at midnight in the reader's zone. In Auckland, at
// UTC+13, that is 11:00Z on the 12th; in Honolulu, at UTC-10, it is 10:00Z on the 13th.
test.each([
  ['Pacific/Auckland', '2024-03-12T10:59Z', '2024-03-12T11:00Z'],
  ['Pacific/Honolulu', '2024-03-13T09:59Z', '2024-03-13T10:00Z'],
])('in %s, an all-day event made in Auckland is open at %s and over at %s', (zone, open, over) => {
  vi.stubEnv('TZ', zone);
  const event = {
    allDayChecked: true,
    start_datetime: Date.parse('2024-03-12T00:00+13:00') / 1000,
    creator_timezone: 'Pacific/Auckland',
  };
  const isOver = (time: string) => isEventOver(event, 'Past event', Date.parse(time));
  expect([isOver(open), isOver(over)]).toEqual([false, true]);
});

/**
 * In seconds, like the event's own times; `getLockouts` takes milliseconds, hence the factor of
 * 1000 below.
 */
const NOW = 1_900_000_000;
const HOUR = 3600;

type Lockouts = Partial<EventDatetimeValue>;

// The event starts in 1800 seconds. A lockout 3600 seconds before the start began 1800 seconds ago
// and applies, while one of 900 seconds is still 900 seconds away. Values close to `NOW` are read
// as points in time, not as spans before the start.
test.each<[Lockouts, answer: string, attending: boolean, declining: boolean]>([
  [{ lockout: true, lockout_datetime: HOUR }, 'Attending', false, true],
  [{ lockout: true, lockout_datetime: HOUR }, 'Not attending', false, false],
  [{ lockout: true, lockout_datetime: HOUR / 4 }, 'Attending', false, false],
  [{ lockout: true, lockout_datetime: NOW - 1 }, 'Attending', false, true],
  [{ lockout: true, lockout_datetime: NOW + 1 }, 'Attending', false, false],
  [{ lockout: false, lockout_datetime: HOUR }, 'Attending', false, false],
  [{ lockout: true, lockout_datetime: null }, 'Attending', false, false],
  [{ attendanceLockout: true, attendanceLockout_datetime: HOUR }, '', true, false],
  [{ attendanceLockout: true }, '', false, false],
  [{ attendanceLockout: true, start_datetime: NOW }, 'Attending', true, false],
])('half an hour before an event with %j, having answered "%s"', (lockouts, answer, ...locked) => {
  // The case is spread last, so that it can replace the start, as the final one does.
  const event = { start_datetime: NOW + HOUR / 2, ...lockouts };
  const { isAttendingLocked, isDecliningLocked } = getLockouts({ event, answer, now: NOW * 1000 });
  expect([isAttendingLocked, isDecliningLocked]).toEqual(locked);
});
