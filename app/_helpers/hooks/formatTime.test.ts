/*
 * Sets the clock to noon UTC on 15 July 2024 and checks how points in time, ages and durations
 * read in English and German, down to a hook that must keep its text current.
 */
import { act, renderHook } from '@testing-library/react';
import { setPageLocale } from 'lib/phrases';
import { beforeEach, expect, test, vi } from 'vitest';
import { formatDuration } from './formatDuration';
import { formatRelativeTime, formatTimestamp } from './formatTime';
import { useFormatRelativeTime } from './useFormatRelativeTime';

const NOW = Date.UTC(2024, 6, 15, 12) / 1000;
const DAY = 86_400;

beforeEach(() => {
  vi.useFakeTimers({ now: NOW * 1000 });
});
// A missing, zero or far too large time gives an empty text, and an unknown zone loses its
// abbreviation instead of throwing. Text in brackets is literal, so the z of "[zone]" stays.
test.each([
  [undefined, undefined, 'Europe/Berlin', ''],
  [0, undefined, undefined, ''],
  [1e20, undefined, 'Europe/Berlin', ''],
  [NOW, undefined, 'America/New_York', '15 July, 2024 8:00 AM'],
  [NOW, 'ddd MMM D, h:mm A z', 'Europe/Berlin', 'Mon Jul 15, 2:00 PM CEST'],
  [NOW, 'h:mm A z [zone]', 'Asia/Kolkata', '5:30 PM IST zone'],
  [NOW, 'YYYYz', undefined, '2024'],
  [NOW, 'YYYYz', 'Nowhere/Atlantis', '2024'],
])('time %s as %s in %s', (timestamp, format, zone, text) => {
  expect(formatTimestamp(timestamp, format, zone)).toBe(text);
});

test('another zone shows the hour that the clocks here skip', () => {
  vi.stubEnv('TZ', 'Europe/Berlin');
  // This is 06:30 UTC. Berlin's clocks jump from 2:00 to 3:00 that night, so 2:30 can't be shown
  // by way of a local date there.
  const time = Date.parse('2024-03-31T02:30-04:00') / 1000;
  expect(formatTimestamp(time, 'MMM D, h:mm A', 'America/New_York')).toBe('Mar 31, 2:30 AM');
  vi.unstubAllEnvs();
});

// Day 29 is the last with a relative age, and day 365 the first with a year. That one falls on
// July 16 because the leap day of 2024 lies in between.
test.each([
  [3 * DAY, '3 days ago'],
  [-2 * DAY, 'in 2 days'],
  [29 * DAY, 'a month ago'],
  [30 * DAY, 'June 15'],
  [365 * DAY, 'July 16, 2023'],
])('%s seconds old', (age, text) => {
  // Noon by the device's clock, so that the days are the same in every zone.
  vi.setSystemTime(new Date(2024, 6, 15, 12));
  expect(formatRelativeTime(Date.now() / 1000 - age)).toBe(text);
});

test.each([
  ['MM/DD/YYYY, hh:mm:ss A', '15.07.2024, 14:00:00'],
  ['dddd MMMM DD, YYYY', 'Montag, 15. Juli 2024'],
  ['D MMM, YYYY h:mm A z', '15. Juli 2024, 14:00 CEST'],
])('in German, %s', (format, text) => {
  setPageLocale('de-DE');
  expect(formatTimestamp(NOW, format, 'Europe/Berlin')).toBe(text);
});

// 47 hours still read as one day: the age is cut to whole days, not rounded.
test.each([
  [0, 'jetzt'],
  [59 * 60, 'vor 59 Minuten'],
  [47 * 3600, 'vor 1 Tag'],
  [-2 * DAY, 'in 2 Tagen'],
  [30 * DAY, '15. Juni'],
])('in German, %s seconds old', (age, text) => {
  setPageLocale('de-DE');
  expect(formatRelativeTime(NOW - age)).toBe(text);
});

// 90,061 is 86,400 + 3,600 + 60 + 1, and the leftover second is dropped.
test.each([
  [90_061, '1d, 1h, 1m'],
  ['3599', '0h, 59m'],
  [DAY, '1d, 0h, 0m'],
])('%s seconds long', (seconds, text) => {
  expect(formatDuration(seconds)).toBe(text);
});

test('an age on an open page goes on', () => {
  const { result } = renderHook(() => useFormatRelativeTime(NOW));
  expect(result.current).toBe('a few seconds ago');
  // `act` lets React render what the hook's timers change before the text is read again.
  act(() => vi.advanceTimersByTime(3_600_000));
  expect(result.current).toBe('an hour ago');
});
