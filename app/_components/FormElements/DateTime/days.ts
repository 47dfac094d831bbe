import { dayjs } from 'app/_helpers/dayjs';
import { isEnglish, pageLanguage } from 'app/_helpers/localDate';
import type { Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

/** A number counts as milliseconds; a date-only string is read in local time. */
export type DateValue = Date | Dayjs | string | number | null | undefined;

export interface DayBounds {
  /** Days before this one can't be picked or typed. */
  disableBefore?: DateValue;
  /** Days after this one can't be picked or typed. */
  disableAfter?: DateValue;
}

/** The calendar's range. It also catches a mistyped year, such as 0202. */
const FIRST_DAY = '1900-01-01';
const LAST_DAY = '2099-12-31';

const TOKENS: Partial<Record<Intl.DateTimeFormatPartTypes, string>> = {
  day: 'DD',
  month: 'MM',
  year: 'YYYY',
};

/** How a day is written in the page's language, in dayjs tokens: "DD.MM.YYYY" in German. */
export const dayFormat = () =>
  isEnglish()
    ? 'MM/DD/YYYY'
    : new Intl.DateTimeFormat(pageLanguage(), { day: '2-digit', month: '2-digit', year: 'numeric' })
        .formatToParts()
        .map(({ type, value }) => TOKENS[type] ?? value)
        .join('');

/** Null for an empty or invalid value. */
export function toDayjs(value: DateValue): Dayjs | null {
  const date = dayjs(value ?? null);
  return date.isValid() ? date : null;
}

export const allowedDays = ({ disableBefore, disableAfter }: DayBounds) => ({
  first: (toDayjs(disableBefore) ?? dayjs(FIRST_DAY)).startOf('day'),
  last: (toDayjs(disableAfter) ?? dayjs(LAST_DAY)).endOf('day'),
});

export function isAllowedDay(day: Dayjs, bounds: DayBounds) {
  const { first, last } = allowedDays(bounds);
  return !day.isBefore(first) && !day.isAfter(last);
}

interface TypedDay {
  day?: Dayjs;
  /** The phrase that explains a refused text, and the limit that it names, if not the format. */
  problem?: { id: 'date_invalid' | 'date_too_early' | 'date_too_late'; detail?: string };
}

/** Parses typed text strictly. Empty text is neither a day nor a problem. */
export function parseTypedDay(text: string, format: string, bounds: DayBounds): TypedDay {
  if (!text.trim()) return {};
  const day = dayjs(text.trim(), format, true);
  if (!day.isValid()) return { problem: { id: 'date_invalid' } };
  const { first, last } = allowedDays(bounds);
  if (day.isBefore(first))
    return { problem: { id: 'date_too_early', detail: first.format(format) } };
  if (day.isAfter(last)) return { problem: { id: 'date_too_late', detail: last.format(format) } };
  return { day };
}
