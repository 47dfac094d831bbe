/*
 * Checks the footer's event dates and shortened prices against exact strings, covering same-day,
 * multi-day and all-day events, another locale, missing or impossible times, and prices that
 * aren't plain numbers.
 */
import { dayjs } from 'app/_helpers/dayjs';
import { setPageLocale } from 'lib/phrases';
import { expect, test } from 'vitest';
import { eventDate } from './eventDate';
import { formatPrice } from './formatPrice';

const at = (time: string) => dayjs(time).unix();

test.each([
  ['2024-06-04T09:00', '2024-06-04T10:30', false, 'Tue Jun 4, 2024 9:00 AM - 10:30 AM'],
  ['2024-06-04T09:00', '2024-06-05T10:30', false, 'Tue Jun 4, 2024 9:00 AM'],
  ['2024-06-04T00:00', '2024-06-06T00:00', true, 'Tue Jun 4 - 6, 2024'],
  ['2024-06-04T00:00', '2024-06-04T00:00', true, 'Tue Jun 4, 2024'],
  ['2024-06-04T00:00', '2024-07-01T00:00', true, 'Tue Jun 4, 2024'],
])('an event from %s to %s (all day: %s) reads "%s"', (start, end, allDayChecked, text) => {
  const event = { start_datetime: at(start), end_datetime: at(end), allDayChecked };
  expect(eventDate(event)).toBe(text);
});

test('in another language the dates are in its own order', () => {
  setPageLocale('de-DE');
  const event = { start_datetime: at('2024-06-04T00:00'), end_datetime: at('2024-06-06T00:00') };
  const text = eventDate({ ...event, allDayChecked: true });
  // Browsers put narrow spaces around the dash.
  expect(text.replace(/\s/g, ' ')).toBe('Di., 4. – Do., 6. Juni 2024');
});

test('an event without an end shows its start, and one at an impossible time shows none', () => {
  const event = { start_datetime: at('2024-06-04T09:00'), end_datetime: null };
  expect(eventDate(event)).toBe('Tue Jun 4, 2024 9:00 AM');
  // 1e15 seconds are 1e18 milliseconds, beyond the 8.64e15 that a JavaScript Date can hold.
  expect(eventDate({ ...event, start_datetime: 1e15 })).toBe('');
});

// 999999 is cut to 999.99K, where rounding would give 1000K. "1,500,000" isn't a number to
// JavaScript and has no run of four digits, so it passes through unchanged; "from 1250000" only
// gains its commas.
test.each([
  [1_000_000, '1M'],
  ['999999', '999.99K'],
  [2999, '2.99K'],
  [1234, '1.23K'],
  [850, '850'],
  ['1,500,000', '1,500,000'],
  ['on request', 'on request'],
  ['from 1250000', 'from 1,250,000'],
])('a price of %s reads %s', (price, text) => {
  expect(formatPrice(price)).toBe(text);
});
