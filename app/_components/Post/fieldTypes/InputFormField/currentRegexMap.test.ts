import { expect, test } from 'vitest';
import { acceptedText, accepts } from './currentRegexMap';

const MONEY = '/(\\d*[.]?\\d{0,2}|^$)/';
const DIGITS = '/[0-9]*/';

test.each<[string | undefined, accepted: string[], rejected: string[]]>([
  [MONEY, ['', '12', '12.', '12.34', '-5', ' 7 '], ['0', '0.5', '12.345', '-', '1,000', 'x']],
  [DIGITS, ['', '007'], ['1.5', '-1', 'x1']],
  ['`(.*)`s', ['x'], []],
  ['^[a-z]+$', ['X1'], []],
  [undefined, ['x'], []],
])('a field with the rule %s', (rule, accepted, rejected) => {
  expect(accepted.filter((text) => !accepts(rule, text))).toEqual([]);
  expect(rejected.filter((text) => accepts(rule, text))).toEqual([]);
});

test.each([
  ['de-DE', MONEY, '12,5', '12.5'],
  ['de-DE', DIGITS, '12,5', null],
  ['de-DE', undefined, '12,5', '12,5'],
  ['en-US', MONEY, '1,0', null],
])('in %s, a field with the rule %s takes "%s" as %s', (language, rule, typed, accepted) => {
  document.documentElement.lang = language;
  expect(acceptedText(rule, typed)).toBe(accepted);
});
