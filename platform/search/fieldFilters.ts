import { plainText } from '../plainText';
import type { FormField } from '../store/forms';
import type { FormValue } from '../store/posts';
import { containsWords } from './byName';
import { boundsOf, choicesIn, decoded, idsIn, isOn, type Search } from './parseSearch';

/** Whether a field's value, as its reader receives it, passes the filter's text. */
type Matcher = (value: unknown, wanted: string) => boolean;

const MS = 1000;

/** Whether a time lies within two local calendar days (YYYY-MM-DD), both included. */
export function isWithinDays(timestamp: number, first?: string, last?: string): boolean {
  const time = timestamp * MS;
  // An open or malformed bound parses to NaN, which excludes nothing.
  return !(time < Date.parse(`${first}T00:00:00`) || time > Date.parse(`${last}T23:59:59.999`));
}

const propertyOf = (entry: unknown, name: string) => Object(entry)[name] as unknown;
const listed = (list: unknown, name: string) =>
  Array.isArray(list) ? list.map((entry) => propertyOf(entry, name)) : [];

const isChosen: Matcher = (value, wanted) =>
  [value].flat().some((entry) => choicesIn(wanted).includes(decoded(String(entry)).trim()));

/** A text, or the names of files. */
const textIn = (value: unknown) =>
  Array.isArray(value) ? listed(value, 'name').join(' ') : plainText(String(value));

/** By the field's `searchType`. */
const MATCHERS: Record<string, Matcher> = {
  string: (value, wanted) => containsWords(textIn(value), wanted),
  boolean: (value, wanted) => !isOn(wanted) || isOn(String(value)),
  checkbox: isChosen,
  dropdown: isChosen,
  radio: isChosen,
  dataset_select: (value, wanted) => isChosen(listed(value, 'value'), wanted),
  mention: (value, wanted) => idsIn(wanted).some((id) => listed(value, 'user_id').includes(id)),
  dateRange: (value, wanted) => {
    const time = Number(propertyOf(value, 'start_datetime') ?? value);
    return time > 0 && isWithinDays(time, ...boundsOf(wanted));
  },
  inputRange: (value, wanted) => {
    const [min = -Infinity, max = Infinity] = boundsOf(wanted);
    return value !== '' && Number(value) >= Number(min) && Number(value) <= Number(max);
  },
};

/** Whether the values pass every filter that names a searchable field. */
export const passesFieldFilters = (
  fields: FormField[],
  values: Record<string, FormValue>,
  { filters }: Search,
) =>
  fields.every(({ name, searchType }) => {
    const wanted = filters.get(name);
    const matches = MATCHERS[searchType];
    return !wanted || !matches || matches(values[name]?.value ?? '', wanted);
  });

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
