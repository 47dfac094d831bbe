/*
 * Checks the calendar's date rules in tables of cases: which months a view needs, whether an event
 * counts on a day, and which times a drag proposes.
 */
import { dayjs } from 'app/_helpers/dayjs';
import { expect, test } from 'vitest';
import { countEventsOn, monthsOf } from './calendarPages';
import { newEventTime } from './newEventTime';

const march = (time: string) => new Date(`2024-03-${time}`);

// 31 March 2024 is a Sunday: a week that starts on it runs to 6 April and needs both months.
test.each([
  ['month', ['3-2024']],
  ['week', ['3-2024', '4-2024']],
] as const)('the %s of 31 March needs %j', (view, months) => {
  expect(monthsOf(view, dayjs('2024-03-31'))).toEqual(months);
});

// An end at midnight doesn't reach into that day, yet an event without length still counts on its
// own.
test.each([
  ['04T22:00', '05T00:00', 0],
  ['05T00:00', '05T00:00', 1],
  ['04T22:00', '06T01:00', 1],
  ['06T00:00', '06T01:00', 0],
])('an event from %s to %s counts %i on the 5th', (start, end, count) => {
  expect(countEventsOn(march('05T00:00'), [{ start: march(start), end: march(end) }])).toBe(count);
});

// 10:52 rounds up to minute 60, which rolls over to 11:00. From 23:00 on, the dragged day stays
// whole.
test.each([
  ['10:07', '05', '05T10:15', '05T11:15', false],
  ['10:00', '05', '05T10:00', '05T11:00', false],
  ['10:52', '05', '05T11:00', '05T12:00', false],
  ['23:30', '05', '05T00:00', '05T23:59', false],
  ['10:07', '07', '05T00:00', '07T00:00', true],
])('at %s, a drag from day 05 to day %s gives %s to %s', (now, last, start, end, allDayChecked) => {
  const range = { start: march('05T00:00'), end: march(`${last}T23:59`) };
  expect(newEventTime(range, dayjs(`2024-01-01T${now}`))).toMatchObject({
    start_datetime: dayjs(march(start)).unix(),
    end_datetime: dayjs(march(end)).unix(),
    allDayChecked,
  });
});
