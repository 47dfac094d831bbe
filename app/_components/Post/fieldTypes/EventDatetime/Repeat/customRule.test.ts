/*
 * Checks how a custom repeat rule is edited and where it moves its event. The tables for
 * `firstDay` use a fixed current time, as an event may move back only to a moment that hasn't
 * passed. The others cover a change of unit, the weekday buttons and typed numbers.
 */
import { dayjs } from 'app/_helpers/dayjs';
import { expect, test } from 'vitest';
import { changeUnit, clampNumbers, firstDay, toggleWeekDay } from './customRule';
import type { RecurringRule } from './RecurringRule';
import { findPreset } from './repeatOptions';

const weekly = (weekDays: string): RecurringRule => ({ repeat: 'weekly', interval: 1, weekDays });

test.each<[start: string, rule: RecurringRule, days: number]>([
  ['2024-06-05', weekly('MO,WE'), -2],
  ['2024-06-05', weekly('WE,FR'), 0],
  ['2024-06-05', weekly('SU'), -3],
  ['2024-06-02', weekly('MO'), 1],
  ['2024-06-08', weekly('MO'), -5],
  ['2024-06-05', { repeat: 'monthly', day: '20' }, 15],
  ['2024-06-05', { repeat: 'daily' }, 0],
])('an event on %s with %j moves by %i days', (day, rule, days) => {
  const start = dayjs.utc(`${day} 10:00`);
  // With the current time months earlier, moving back is allowed: 'SU' on Wednesday 5 June gives
  // Sunday 2 June, -3, as weeks begin on Sunday.
  expect(firstDay(rule, start, dayjs.utc('2024-01-01')).diff(start, 'day')).toBe(days);
});

test.each<[start: string, rule: RecurringRule, first: string]>([
  ['2024-06-05', weekly('MO'), '2024-06-10'],
  ['2024-06-05', weekly('MO,WE'), '2024-06-05'],
  ['2024-06-05', weekly('TU'), '2024-06-11'],
  ['2024-06-05', { repeat: 'monthly', day: '3' }, '2024-07-03'],
  ['2024-06-02', weekly('SU'), '2024-06-02'],
])('at noon on 4 June, an event on %s with %j first takes place on %s', (day, rule, first) => {
  // For 'TU', 4 June at 10:00 is two hours gone, so the search goes on day by day to 11 June.
  const moved = firstDay(rule, dayjs.utc(`${day} 10:00`), dayjs.utc('2024-06-04 12:00'));
  expect(moved.format('YYYY-MM-DD HH:mm')).toBe(`${first} 10:00`);
});

test('a rule carries only the days of its unit, and can become a preset again', () => {
  const start = dayjs('2024-06-05');
  const yearly = changeUnit({ ...weekly('MO'), count: 3 }, 'yearly', start);
  expect(yearly).toEqual({
    repeat: 'yearly',
    interval: 1,
    day: 5,
    month: 'June',
    until: null,
    count: null,
  });
  // Presets are compared as JSON, so this also needs `weekDays` to come after `repeat` and
  // `interval`.
  expect(findPreset(changeUnit(yearly, 'weekly', start), start)?.id).toBe('repeat_weekly');
});

test.each([
  ['WE,SU', 'MO', 'MO,WE,SU'],
  ['WE', 'WE', ''],
])('%s with %s pressed is "%s"', (before, code, after) => {
  expect(toggleWeekDay(weekly(before), code).weekDays).toBe(after);
});

test.each([
  ['3', '3', '3'],
  ['', 1, 1],
  ['2.5', 2, 2],
  ['31', '31', 30],
])('typed "%s" gives the interval %j and the day %j in June', (typed, interval, day) => {
  // A number in range stays the typed string; '31' passes as an interval but becomes the number 30
  // as a day in June.
  const rule = clampNumbers(
    { repeat: 'monthly', interval: typed, day: typed },
    dayjs('2024-06-05'),
  );
  expect(rule).toMatchObject({ interval, day });
});
