import { setPageLocale } from 'lib/phrases';
import { expect, test } from 'vitest';
import { refusesKey, storedText } from './currentRegexMap';

const amount = { validationRegex: '/(\\d*[.]?\\d{0,2}|^$)/' };
const digits = { validationRegex: '/[0-9]*/' };
const inDollars = { options: { filter: 'commaNumber', prefix: '$' } };
const anyText = { validationRegex: '^[a-z]+$' };

test.each<[string, object, Record<string, string | null>]>([
  [
    'de-DE',
    amount,
    {
      '1.234,50': '1234.50',
      '12.500': '12500',
      '1.234.567': '1234567',
      '12.50': '12.50',
      '0,75': '0.75',
      '12,345': null,
      '1.23,4': null,
    },
  ],
  [
    'en-US',
    amount,
    {
      '1,234.50': '1234.50',
      '12,500': '12500',
      '12.': '12',
      '.75': '0.75',
      '-5': '-5',
      ' 7 ': '7',
      '1 234': '1234',
      '5 10': null,
      '-': null,
      '12 €': null,
      '': '',
    },
  ],
  ['de-DE', digits, { '1.234': '1234', '12,5': null, '007': '007' }],
  ['en-US', digits, { '1.234': null, '-1': null }],
  ['de-DE', inDollars, { '12.500': '12500', 'on request': 'on request' }],
  ['de-DE', anyText, { '12,5': '12,5', X1: 'X1' }],
])('in %s, a field with %j stores', (language, field, texts) => {
  setPageLocale(language);
  const stored = Object.keys(texts).map((text) => [text, storedText(field, text)]);
  expect(Object.fromEntries(stored)).toEqual(texts);
});

test.each([
  ['de-DE', amount, ['12,345', '5x'], ['12.345', '-', '12,']],
  ['en-US', amount, ['12.345'], ['12,345', '.7', '0']],
  ['en-US', anyText, [], ['x']],
])('in %s, a field with %j drops the last key of', (language, field, refused, taken) => {
  setPageLocale(language);
  const isRefused = (text: string) => refusesKey(field, text.slice(-1), text);
  expect([...refused, ...taken].filter(isRefused)).toEqual(refused);
});
