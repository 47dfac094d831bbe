/*
 * Checks what happens to a series when its event moves or its rule changes. One table covers the
 * last day, which has to follow an event that moves past it, and the other whether a change can
 * leave out later dates. Both start from 5 March 2030, a Tuesday.
 */
import { dayjs } from 'app/_helpers/dayjs';
import { expect, test } from 'vitest';
import type { RecurringRule } from './RecurringRule';
import { canDropOccurrences, carryLastDay } from './series';

/**
 * The spread comes second, so a row's own `repeat` replaces 'daily'.
 */
const event = (day: string, rule: RecurringRule | 'none') => ({
  start_datetime: dayjs.utc(`${day} 10:00`).unix(),
  recurring: rule === 'none' ? rule : { repeat: 'daily' as const, ...rule },
});

test.each<[day: string, rule: RecurringRule, until: string | undefined]>([
  ['2030-03-31', { until: '2030-04-04' }, '2030-04-04'],
  ['2030-04-04', { until: '2030-04-04' }, '2030-04-04'],
  ['2031-03-05', { until: '2030-04-04' }, '2031-04-04'],
  ['2031-03-05', { count: 3 }, undefined],
])('a series from 5 March moved to %s with %j ends on %s', (day, rule, until) => {
  const chosen = event('2030-03-05', rule);
  // Distances are measured from `chosen`, not from 2090: 5 March 2031 is 365 days on, which takes
  // 2030-04-04 to 2031-04-04.
  const mistyped = carryLastDay(event('2090-01-01', rule), chosen);
  const moved = carryLastDay({ ...mistyped, ...event(day, rule) }, chosen);
  expect(moved.recurring).toMatchObject({ ...rule, ...(until && { until }) });
});

const weekly = (weekDays: string): RecurringRule => ({
  repeat: 'weekly',
  interval: 1,
  weekDays,
  count: 5,
});

test.each<[before: RecurringRule, day: string, after: RecurringRule | 'none', canDrop: boolean]>([
  [{ count: 5 }, '2030-03-05', { count: '6' }, false],
  [{ count: 5 }, '2030-03-05', { count: 4 }, true],
  [{ count: 5 }, '2030-03-06', { count: 5 }, false],
  [{ until: '2030-04-04' }, '2030-03-06', { until: '2030-04-04' }, true],
  [{ until: '2030-04-04' }, '2030-03-06', { until: '2030-04-05' }, false],
  [weekly('TU'), '2030-03-06', weekly('WE'), false],
  [weekly('TU'), '2030-03-05', weekly('WE'), true],
  [{ count: 5 }, '2030-03-05', { until: '2030-04-04' }, true],
  [{ until: '2030-04-04' }, '2030-03-05', { until: '2030-05-04' }, false],
  [{ until: '2030-04-04' }, '2030-03-05', { until: '2030-04-03' }, true],
  [{ count: 5 }, '2030-03-05', { repeat: 'weekly', count: 5 }, true],
  [{ count: 5 }, '2030-03-05', 'none', true],
])('%j from 5 March, changed to %s with %j', (before, day, after, canDrop) => {
  // An event moved by one day shifts the old last day to 5 April, so keeping 4 April drops a date.
  expect(canDropOccurrences(event('2030-03-05', before), event(day, after))).toBe(canDrop);
});
