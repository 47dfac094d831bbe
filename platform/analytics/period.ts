import { DAY, secondsNow } from '../clock';
import type { ReportType } from '../generated/resolvers';
import { badInput, failure } from '../guards';

const MS = 1000;
const LONGEST_RANGE = 10 * 366 * DAY;

/** Whole UTC days, in Unix seconds. `end` is exclusive. */
export interface Period {
  start: number;
  end: number;
}

/** The start of a day given as "YYYY-MM-DD". */
function startOf(day?: string | null): number {
  const date = new Date(`${day}T00:00:00Z`);
  // The round trip rejects days like 30 February, which Date rolls over.
  if (!day || date.toJSON()?.slice(0, 10) !== day)
    throw failure('Not a valid date', 'BAD_USER_INPUT');
  return date.getTime() / MS;
}

/** A month given as "YYYY-MM". */
export function monthPeriod(month: string): Period {
  const start = startOf(`${month}-01`);
  const next = new Date(start * MS);
  return { start, end: next.setUTCMonth(next.getUTCMonth() + 1) / MS };
}

/** The last 7 or 30 days including today, or a range including both dates. */
export function reportPeriod(type: ReportType, from?: string | null, to?: string | null): Period {
  if (type !== 'date') {
    const end = (Math.floor(secondsNow() / DAY) + 1) * DAY;
    return { start: end - (type === 'week' ? 7 : 30) * DAY, end };
  }
  const [start, end] = [startOf(from), startOf(to) + DAY];
  if (end <= start) throw badInput('The range ends before it starts');
  if (end - start > LONGEST_RANGE) throw badInput('The range is too long');
  return { start, end };
}

export const isIn = ({ start, end }: Period, at: number) => at >= start && at < end;

/** A chart's series: what `measure` makes of each day's events, labelled like "Nov 3". */
export function dailySeries<Event extends { at: number }>(
  { start, end }: Period,
  events: Event[],
  measure: (ofDay: Event[]) => number,
  locale: string,
) {
  const days = Array.from({ length: (end - start) / DAY }, (): Event[] => []);
  for (const event of events) days[Math.floor((event.at - start) / DAY)]?.push(event);
  const { format } = new Intl.DateTimeFormat(locale, {
    timeZone: 'UTC',
    day: 'numeric',
    month: 'short',
    // Labels must be unique.
    year: days.length > 365 ? 'numeric' : undefined,
  });
  return {
    categories: days.map((_, index) => format((start + index * DAY) * MS)),
    values: days.map(measure),
  };
}
