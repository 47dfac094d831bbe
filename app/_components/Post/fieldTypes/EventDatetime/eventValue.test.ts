/*
 * Checks how the event editor fills in a saved or new value and how edits change its start and
 * end. The device's zone is fixed to New York, and many events come from Berlin, because the two
 * change their clocks on different dates. Most tests build an event with `getInitialState`, apply
 * one or more edits and compare the resulting moments as clock times.
 */
import { dayjs } from 'app/_helpers/dayjs';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { EventDatetimeValue } from './EventDatetimeValue';
import {
  type EditedEvent,
  getInitialState,
  moveEvent,
  setEnd,
  setStart,
  switchAllDay,
} from './eventValue';

// Clocks there went forward on 10 March 2024 and back on 3 November.
beforeAll(() => void vi.stubEnv('TZ', 'America/New_York'));
// The zone and the mocked time are global, so they would otherwise outlast these tests.
afterAll(() => {
  vi.unstubAllEnvs();
  vi.useRealTimers();
});

/**
 * Reads a time on the device's clock. Call it inside a test or a callback, as the tables
 * themselves are built before `beforeAll` has set the zone.
 */
const at = (time: string) => dayjs(`2024-${time}`).unix();
const berlin = (time: string) => dayjs.tz(`2024-${time}`, 'Europe/Berlin').unix();
const event = (start: string, end?: string, more?: Partial<EventDatetimeValue>) =>
  getInitialState({
    savedValue: { start_datetime: at(start), end_datetime: end ? at(end) : null, ...more },
  });
/**
 * A missing end passes through as it is, instead of being formatted as a date.
 */
const times = ({ start_datetime, end_datetime }: EditedEvent) =>
  [start_datetime, end_datetime].map((time) => time && dayjs.unix(time).format('MM-DD HH:mm'));

test.each([
  ['06-05 10:52', '06-05 11:00'],
  ['06-05 23:47', '06-06 00:00'],
  ['06-05 10:00:40', '06-05 10:00'],
  ['03-10 01:50', '03-10 03:00'],
])('an event created at %s starts at %s', (now, start) => {
  // Takes milliseconds, while `at` gives seconds. The mocked date stays in force for the tests
  // below until `afterAll`. At 01:50 on 10 March, ten minutes more is 03:00, as the hour from two
  // is skipped.
  vi.setSystemTime(at(now) * 1000);
  expect(getInitialState({})).toMatchObject({
    start_datetime: at(start),
    end_datetime: null,
    lockout_datetime: 86_400,
  });
});

test('a series without an end starts with the one that its editor shows', () => {
  const recurring = { repeat: 'daily', interval: 1 } as const;
  const { recurring: rule } = event('03-04 10:00', undefined, { recurring });
  // The default for a daily rule is 30 days: 4 March plus 30 is 3 April.
  expect(rule).toEqual({ ...recurring, until: '2024-04-03', count: null });
});

test('an older saved value is completed, and keeps keys unknown to the editor', () => {
  const saved = {
    reminders: ['15', 60],
    lockout_datetime: -1_000_000_000,
    attendanceLockout_datetime: at('06-05 08:00'),
    colour: 'red',
  };
  // The negative cut-off can't be right and becomes one day, 86,400 seconds. The other is a
  // timestamp for 08:00, two hours before the start, hence 7200.
  expect(event('06-05 10:00', undefined, saved)).toMatchObject({
    reminders: [15, 60],
    recurring: 'none',
    lockout_datetime: 86_400,
    attendanceLockout_datetime: 7200,
    colour: 'red',
  });
});

test.each<[string, Partial<EventDatetimeValue>, zone: string]>([
  ['a timed series', { recurring: { repeat: 'daily' } }, 'Europe/Berlin'],
  ['a series without a zone', { recurring: { repeat: 'daily' }, creator_timezone: '' }, 'UTC'],
  [
    'an all-day series',
    { recurring: { repeat: 'daily' }, allDayChecked: true },
    'America/New_York',
  ],
  ['a single event', { recurring: 'none' }, 'America/New_York'],
])('%s from Berlin is edited in its zone or this one', (_, more, zone) => {
  const edited = event('06-05 10:00', undefined, { creator_timezone: 'Europe/Berlin', ...more });
  expect(edited.creator_timezone).toBe(zone);
});

test.each<[string, (event: EditedEvent) => EditedEvent, start: string, end: string]>([
  ['untouched', (one) => one, '03-18 10:00', '03-18 23:30'],
  ['moved', (one) => moveEvent(one, 14 * 86_400), '04-01 10:00', '04-01 23:30'],
  ['given a day', (one) => setStart(one, berlin('04-01 10:00')), '04-01 10:00', '04-01 23:30'],
  ['made all-day', (one) => switchAllDay(one, true), '03-18 00:00', '03-18 00:00'],
])('while only New York has summer time, a series from Berlin %s', (_, change, start, end) => {
  const series = getInitialState({
    savedValue: {
      start_datetime: berlin('03-18 10:00'),
      end_datetime: berlin('03-18 23:30'),
      creator_timezone: 'Europe/Berlin',
      recurring: { repeat: 'weekly', weekDays: 'MO' },
    },
  });
  // Berlin changes its clocks on 31 March, so 14 times 86,400 real seconds would end at 11:00
  // there. The shift is made on the clock of the event's own zone, which keeps 10:00.
  expect(change(series)).toMatchObject({
    start_datetime: berlin(start),
    end_datetime: berlin(end),
  });
});

test('an all-day event from further east keeps its days', () => {
  const savedValue = {
    allDayChecked: true,
    creator_timezone: 'Europe/Berlin',
    start_datetime: berlin('06-05 00:00'),
    end_datetime: berlin('06-06 00:00'),
  };
  // Midnight in Berlin is 18:00 on the day before in New York, so without a conversion the event
  // would begin on 4 June.
  expect(times(getInitialState({ savedValue }))).toEqual(['06-05 00:00', '06-06 00:00']);
});

test.each(['06-05', '03-10', '11-03'])('all-day gives the times back after a move to %s', (day) => {
  const timed = event('03-01 10:00', '03-01 11:30');
  // The clock time 14:12 must have no effect, since an all-day start is cut to midnight.
  const allDay = setStart(switchAllDay(timed, true), at(`${day} 14:12`));
  expect(times(allDay)).toEqual([`${day} 00:00`, `${day} 00:00`]);
  // `timed` supplies the hours and the all-day event the date. The clock is set to 10:00 rather
  // than counted from midnight, as 10 March has 23 hours and 3 November 25.
  expect(times(switchAllDay(allDay, false, timed))).toEqual([`${day} 10:00`, `${day} 11:30`]);
});

test.each<[string, (event: EditedEvent) => EditedEvent, string[]]>([
  [
    'a day on which it begins and ends',
    (one) => setStart(setStart(one, at('03-09 10:00')), at('03-05 10:00')),
    ['03-05 10:00', '03-05 11:00'],
  ],
  ['an earlier start', (one) => setStart(one, at('03-08 09:00')), ['03-08 09:00', '03-09 11:00']],
  [
    'a start after the end',
    (one) => setStart(one, at('03-12 09:00')),
    ['03-12 09:00', '03-12 09:00'],
  ],
  ['a new end', (one) => setEnd(one, at('03-08 12:00')), ['03-08 10:00', '03-08 12:00']],
  ['a move', (one) => moveEvent(one, -2 * 86_400), ['03-06 10:00', '03-07 11:00']],
  [
    'an all-day move over the clock change',
    (one) => moveEvent(switchAllDay(one, true), 2 * 86_400),
    ['03-10 00:00', '03-11 00:00'],
  ],
])('%s', (_, change, expected) => {
  // Only the first row gets both times onto one day, so its second `setStart` takes the end along
  // to 5 March. A start on 12 March passes the end and pulls it to the same moment.
  expect(times(change(event('03-08 10:00', '03-09 11:00')))).toEqual(expected);
});

test('a missing end stays null on a move, and becomes undefined with all-day', () => {
  expect(moveEvent(event('06-05 10:00'), 86_400).end_datetime).toBeNull();
  expect(switchAllDay(event('06-05 10:00'), true)).toHaveProperty('end_datetime', undefined);
});
