/*
 * Checks the time helpers against tables of expected results: slot labels in both clock styles,
 * the time a field shows for a value and a start time, and the typed day format per page language.
 */
import { setPageLocale } from 'lib/phrases';
import { expect, test } from 'vitest';
import { dayFormat } from './days';
import { generateTimeIntervals, shownTime } from './times';

test.each([
  [true, ['12:00 AM', '12:00 PM', '1:30 PM', '11:45 PM']],
  [false, ['00:00', '12:00', '13:30', '23:45']],
])('slot labels with twelve-hour time %s', (isTwelveHourTime, labels) => {
  const slots = generateTimeIntervals({ isTwelveHourTime });
  // Four slots an hour put 12:00 at index 48 and 13:30 at 13 × 4 + 2 = 54; -1 is the last slot.
  expect([0, 48, 54, -1].map((index) => slots.at(index)?.label)).toEqual(labels);
});

test.each([
  [null, '2025-03-04T10:00', '10:15'],
  [null, '2025-03-04T10:46', '11:00'],
  [null, '2025-03-04T23:50', '00:00'],
  ['2025-03-04T08:07', '2025-03-04T10:00', '08:07'],
  [undefined, undefined, ''],
])('value %s with start %s shows "%s"', (value, startTime, time) => {
  expect(shownTime(value, startTime)).toBe(time);
});

test.each([
  ['en-US', 'MM/DD/YYYY'],
  ['de-DE', 'DD.MM.YYYY'],
  ['ja', 'YYYY/MM/DD'],
])('a day is typed as people do in %s', (language, format) => {
  setPageLocale(language);
  expect(dayFormat()).toBe(format);
});
