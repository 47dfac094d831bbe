import { readNumber } from 'app/_helpers/typedNumber';
import type { FieldProps } from '../FieldProps';

/**
 * The numbers that each validation rule allows. The keys look like regexes but are only identifiers
 * and are never run. Unlisted rules are left to the server to validate.
 */
const currentRegexMap: Record<string, RegExp> = {
  '/(\\d*[.]?\\d{0,2}|^$)/': /^-?\d+(\.\d{1,2})?$/,
  '/[0-9]*/': /^\d+$/,
};

export type TextRules = Pick<FieldProps, 'validationRegex' | 'options'>;

const patternOf = ({ validationRegex }: TextRules) => currentRegexMap[validationRegex ?? ''];

export const isInDollars = ({ options }: TextRules) =>
  options?.filter === 'commaNumber' && options.prefix === '$';

/** Whether the field reads what is typed as a number. */
export const takesNumber = (field: TextRules) => Boolean(patternOf(field)) || isInDollars(field);

/** What is stored for the text in a field, or null if that is no number that the field allows. */
export function storedText(field: TextRules, typed: string): string | null {
  if (!takesNumber(field)) return typed;
  if (!typed.trim()) return '';
  const pattern = patternOf(field);
  const number = readNumber(typed);
  if (!pattern) return number ?? typed;
  return number !== null && pattern.test(number) ? number : null;
}

/** Whether a key that makes this text is dropped: one that stands in no number, or a third decimal. */
export const refusesKey = (field: TextRules, key: string, text: string) =>
  patternOf(field) !== undefined &&
  (/[^-\d.,'’\s]/.test(key) || (text.endsWith(key) && /\.\d{3}/.test(readNumber(text) ?? '')));

/** A number that the field allows. */
export const exampleFor = (field: TextRules) => (patternOf(field)?.test('12.50') ? '12.50' : '12');
