/*
 * Checks calendarTime on both sides of each limit, against a fixed Wednesday.
 */
import { setPageLocale } from 'lib/phrases';
import { expect, test } from 'vitest';
import { calendarTime } from './messageTime';

/**
 * Without a zone, the string is read as local time, like the tested times.
 */
const wednesday = new Date('2026-03-18T15:00');

// March 11 is seven days back and gets a date; March 12 is six days back and gets its weekday.
test.each([
  ['03-11T23:59', '03/11/2026'],
  ['03-12T00:00', 'Last Thursday at 12:00 AM'],
  ['03-17T23:59', 'Yesterday at 11:59 PM'],
  ['03-18T09:05', 'Today at 9:05 AM'],
  ['03-19T12:00', 'Tomorrow at 12:00 PM'],
  ['03-24T23:59', 'Tuesday at 11:59 PM'],
  ['03-25T00:00', '03/25/2026'],
])('%s is shown as %s', (time, expected) => {
  expect(calendarTime(new Date(`2026-${time}`).getTime() / 1000, wednesday)).toBe(expected);
});

test.each([
  ['03-11T23:59', '11.03.2026'],
  ['03-12T00:00', 'Donnerstag, 00:00'],
  ['03-17T23:59', 'gestern, 23:59'],
])('in German, %s is shown as %s', (time, expected) => {
  // The locale isn't set back, so the English cases have to run first.
  setPageLocale('de-DE');
  const text = calendarTime(new Date(`2026-${time}`).getTime() / 1000, wednesday);
  expect(text.replace(' um ', ', ')).toBe(expected);
});
