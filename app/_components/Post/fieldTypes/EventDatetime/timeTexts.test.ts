/*
 * Checks the texts under an event's start and end dates against a table of cases: a same-day span,
 * a span across months, an event of zero length and an all-day event.
 */
import { dayjs } from 'app/_helpers/dayjs';
import { expect, test, vi } from 'vitest';
import { formatLeftTime, formatRightTime } from './timeTexts';

test.each<[start: string, end: string, allDay: boolean, left: string, right: string]>([
  ['2024-03-04 09:05', '2024-03-04 10:00', false, '9:05 AM - 10:00 AM CET', '10:00 AM CET'],
  ['2024-03-04 21:00', '2024-06-04 04:00', false, '9:00 PM CET', '4:00 AM CEST'],
  ['2024-03-04 09:05', '2024-03-04 09:05', false, '9:05 AM CET', '9:05 AM CET'],
  ['2024-03-04 00:00', '2024-03-06 00:00', true, '', ''],
])('from %s to %s (all day: %s)', (from, to, allDayChecked, left, right) => {
  // The expected texts name a zone, so the guessed one is pinned. In Berlin, 4 March gives CET and
  // 4 June gives CEST.
  vi.spyOn(dayjs.tz, 'guess').mockReturnValue('Europe/Berlin');
  const [momentStartDate, momentEndDate] = [dayjs(from), dayjs(to)];
  const isSameDay = momentStartDate.isSame(momentEndDate, 'day');
  const event = { momentStartDate, momentEndDate, isSameDay, allDayChecked };
  expect([formatLeftTime(event), formatRightTime(event)]).toEqual([left, right]);
});
