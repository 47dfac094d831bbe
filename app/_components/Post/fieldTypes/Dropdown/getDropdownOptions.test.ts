import { expect, test } from 'vitest';
import { defaultChoice, getDropdownOptions } from './getDropdownOptions';

const blank = { value: '', label: '' };
const [a, b] = [
  { value: 'a', label: 'a' },
  { value: 'b%20c', label: 'b c' },
];

test.each<[values: unknown, blankOption: unknown, options: object[]]>([
  ['a,b%20c', undefined, [a, b]],
  ['a\\,a', 1, [blank, { value: 'a\\', label: 'a\\' }, a]],
  [['a', 'b%20c'], '1', [a, { value: 'b%20c', label: 'b%20c' }]],
  [undefined, 1, [blank]],
  [5, undefined, [{ value: '5', label: '5' }]],
])('the choices %j with the blank option %j', (values, blankOption, options) => {
  expect(getDropdownOptions({ values, fieldOptions: { blankOption } })).toEqual(options);
});

test('a choice that was removed from the form stays an option of the posts that have it', () => {
  const optionsWith = (chosen: string) =>
    getDropdownOptions({ values: ['a'], fieldOptions: {}, chosen });
  expect(optionsWith('b%20c')).toEqual([a, b]);
  expect(optionsWith('a')).toEqual([a]);
});

test.each([
  ['b%20c', 'b%20c'],
  ['renamed', ''],
  [undefined, ''],
])('with the default %s, new posts start with "%s"', (default_value, preset) => {
  expect(defaultChoice({ values: 'a,b%20c', fieldOptions: { default_value } })).toBe(preset);
});
