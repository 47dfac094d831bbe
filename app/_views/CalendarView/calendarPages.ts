import { dayjs } from 'app/_helpers/dayjs';
import type { Dayjs } from 'dayjs';

export const CalendarViewType = { month: 'month', week: 'week', day: 'day', list: 'list' } as const;
export type CalendarViewType = keyof typeof CalendarViewType;

/** Each view's position in the toggle. */
export const CalViewIndex = { month: 0, week: 1, day: 2, list: 3 } as const;

/** How much time a page of each view covers. */
export const pageUnit = { month: 'month', week: 'week', day: 'day', list: 'month' } as const;

export const pageOf = (view: CalendarViewType, date: Dayjs) => ({
  first: date.startOf(pageUnit[view]),
  last: date.endOf(pageUnit[view]),
});

export const monthYearOf = (date: Dayjs) => date.format('M-YYYY');

/** The months that a page touches: two for a week across a month's edge. */
export function monthsOf(view: CalendarViewType, date: Dayjs) {
  const { first, last } = pageOf(view, date);
  return [...new Set([monthYearOf(first), monthYearOf(last)])];
}

/** An event that ends at midnight doesn't count for the day that begins then. */
export function countEventsOn(day: Date, events: readonly { start: Date; end: Date }[]) {
  const next = dayjs(day).add(1, 'day').toDate();
  return events.filter(({ start, end }) => start < next && (end > day || start >= day)).length;
}
