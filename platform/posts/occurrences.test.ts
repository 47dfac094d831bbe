import { expect, test } from 'vitest';
import { type EventTimes, laterOccurrences, MAX_OCCURRENCES } from './occurrences';

const timeZone = 'Europe/Berlin';
const local = (seconds: number) =>
  new Date(seconds * 1000).toLocaleString('sv', { timeZone }).slice(0, 16);
const event = (start: string, recurring: EventTimes['recurring']): EventTimes => {
  const start_datetime = Date.parse(start) / 1000;
  return {
    start_datetime,
    end_datetime: start_datetime + 3600,
    creator_timezone: timeZone,
    recurring,
  };
};

test.each<[start: string, rule: EventTimes['recurring'], days: string[]]>([
  [
    '2024-03-25T10:00+01:00',
    { repeat: 'weekly', weekDays: 'MO', count: '3' },
    ['2024-04-01', '2024-04-08'],
  ],
  [
    '2024-10-26T10:00+02:00',
    { repeat: 'daily', until: '2024-10-28', count: null },
    ['2024-10-27', '2024-10-28'],
  ],
  ['2024-06-06T10:00+02:00', { repeat: 'weekly', weekDays: 'WE', count: 2 }, ['2024-06-12']],
  [
    '2024-06-03T10:00+02:00',
    { repeat: 'weekly', interval: '2', weekDays: 'MO,FR', count: 3 },
    ['2024-06-07', '2024-06-17'],
  ],
  ['2024-01-31T10:00+01:00', { repeat: 'monthly', day: '31', count: 2 }, ['2024-03-31']],
  [
    '2024-06-05T10:00+02:00',
    { repeat: 'yearly', day: 5, month: 'June', until: '2025-06-05' },
    ['2025-06-05'],
  ],
  ['2024-06-05T10:00+02:00', { repeat: 'daily', count: '0' }, []],
])('from %s by %j, always from 10:00 to 11:00', (start, rule, days) => {
  const times = laterOccurrences(event(start, rule)).map((one) =>
    [one.start_datetime, one.end_datetime ?? 0].map(local),
  );
  expect(times).toEqual(days.map((day) => [`${day} 10:00`, `${day} 11:00`]));
});

test.each([{ count: 1e6 }, { until: '2999-01-01' }])('a series with %j is bounded', (end) => {
  expect(laterOccurrences(event('2024-06-05', { repeat: 'daily', ...end }))).toHaveLength(
    MAX_OCCURRENCES - 1,
  );
});

test('cut-offs move with each occurrence', () => {
  const first = event('2024-06-05', { repeat: 'daily', count: 2 });
  const cutOffs = { lockout_datetime: first.start_datetime - 60, attendanceLockout_datetime: 60 };
  expect(laterOccurrences({ ...first, ...cutOffs })).toMatchObject([
    { ...cutOffs, lockout_datetime: cutOffs.lockout_datetime + 86_400 },
  ]);
});
