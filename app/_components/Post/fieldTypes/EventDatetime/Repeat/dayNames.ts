import { dayjs } from 'app/_helpers/dayjs';
import { formatDate, isEnglish } from 'app/_helpers/localDate';
import type { Dayjs } from 'dayjs';

export const daysOfWeek = ['MO', 'TU', 'WE', 'TH', 'FR', 'SA', 'SU'];

/** "MO" to "SU". */
export const dayCode = (date: Dayjs) => date.format('dd').toUpperCase();

/** A day's code for people to read: itself in English, "Mo" in German. */
export const weekdayName = (code: string) =>
  isEnglish() ? code : formatDate(dayjs().day(daysOfWeek.indexOf(code) + 1), 'dd');

const rules = new Intl.PluralRules('en', { type: 'ordinal' });
const SUFFIXES: Partial<Record<Intl.LDMLPluralRule, string>> = { one: 'st', two: 'nd', few: 'rd' };

/** 1st, 2nd, 3rd, 4th. Other languages get the number alone; their phrases add what it needs. */
export const ordinal = (day: number | string) =>
  isEnglish() ? `${day}${SUFFIXES[rules.select(Number(day))] ?? 'th'}` : String(day);

/** "June 5th", or "5. Juni" in German. The month has its English name. */
export function dayOfYear(month: string, day: number | string) {
  // A leap year has every day.
  const date = dayjs(`${month} ${day}, 2000`);
  return isEnglish() || !date.isValid() ? `${month} ${ordinal(day)}` : formatDate(date, 'MMMM D');
}
