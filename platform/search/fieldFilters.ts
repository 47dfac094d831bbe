import { storedDay } from '../clock';
import { plainText } from '../plainText';
import { dayOf, type EventTimes } from '../posts/occurrences';
import type { FormField } from '../store/forms';
import type { FormValue } from '../store/posts';
import { containsWords } from './byName';
import { boundsOf, choicesIn, decoded, idsIn, isOn, type Search } from './parseSearch';

/**
 * Tells whether a field's value, as its reader receives it, passes the filter's text. The text is
 * read once for all records, since it may be long.
 */
type Matcher = (wanted: string) => (value: unknown) => boolean;

const MS = 1000;

/** Whether a time lies within two local calendar days (YYYY-MM-DD), both included. */
export function isWithinDays(timestamp: number, first?: string, last?: string): boolean {
  const time = timestamp * MS;
  // An open or malformed bound parses to NaN, which excludes nothing.
  return !(time < Date.parse(`${first}T00:00:00`) || time > Date.parse(`${last}T23:59:59.999`));
}

/** A local time on the day of a date, or of an event that takes the whole day; else an event's start. */
function timeIn(value: unknown): number {
  const event = value && typeof value === 'object' ? (value as EventTimes) : undefined;
  if (event && !event.allDayChecked) return event.start_datetime;
  const day = event ? dayOf(event.start_datetime, event) : storedDay(value);
  return Date.parse(`${day}T12:00:00`) / MS;
}

const propertyOf = (entry: unknown, name: string) => Object(entry)[name] as unknown;
const listed = (list: unknown, name: string) =>
  Array.isArray(list) ? list.map((entry) => propertyOf(entry, name)) : [];

const isChosen: Matcher = (wanted) => {
  const choices = new Set(choicesIn(wanted));
  return (value) => [value].flat().some((entry) => choices.has(decoded(String(entry)).trim()));
};

/** A text, or the names of files. */
const textIn = (value: unknown) =>
  Array.isArray(value) ? listed(value, 'name').join(' ') : plainText(String(value));

/** By the field's `searchType`. */
const MATCHERS: Record<string, Matcher> = {
  string: (wanted) => (value) => containsWords(textIn(value), wanted),
  boolean: (wanted) => (value) => !isOn(wanted) || isOn(String(value)),
  checkbox: isChosen,
  dropdown: isChosen,
  radio: isChosen,
  dataset_select: (wanted) => {
    const isWanted = isChosen(wanted);
    return (value) => isWanted(listed(value, 'value'));
  },
  mention: (wanted) => {
    const ids = new Set<unknown>(idsIn(wanted));
    return (value) => listed(value, 'user_id').some((id) => ids.has(id));
  },
  dateRange: (wanted) => {
    const bounds = boundsOf(wanted);
    return (value) => {
      const time = timeIn(value);
      return time > 0 && isWithinDays(time, ...bounds);
    };
  },
  inputRange: (wanted) => {
    const [min = -Infinity, max = Infinity] = boundsOf(wanted);
    return (value) => value !== '' && Number(value) >= Number(min) && Number(value) <= Number(max);
  },
};

/** Tells whether a record's values pass every filter that names a searchable field. */
export function fieldFilter(fields: FormField[], { filters }: Search) {
  const tests = fields.flatMap(({ name, searchType }) => {
    const wanted = filters.get(name);
    const matches = wanted && MATCHERS[searchType]?.(wanted);
    return matches ? { name, matches } : [];
  });
  return (values: Record<string, FormValue>) =>
    tests.every(({ name, matches }) => matches(values[name]?.value ?? ''));
}

const TEXT_FIELDS = new Set(['input', 'textarea', 'dropdown', 'input_long', 'input_double']);

/** The text of a form's values that keywords are matched against. */
export const textOfFields = (fields: FormField[], values: Record<string, FormValue>) =>
  fields
    .flatMap(({ name, type }) => {
      const value = values[name]?.value;
      if (TEXT_FIELDS.has(type)) return plainText(String(value ?? ''));
      return [...listed(value, 'name'), ...(type === 'metadata' ? listed(value, 'value') : [])];
    })
    .join(' ');
