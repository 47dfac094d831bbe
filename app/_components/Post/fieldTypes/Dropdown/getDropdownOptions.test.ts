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

test.each([
  ['a', []],
  ['b%20c', [b]],
  ['C:\\new', [{ value: 'C:\\new', label: 'C:\\new' }]],
  ['100% done', [{ value: '100% done', label: '100% done' }]],
])('the choice "%s" stays an option after it was removed from the form', (chosen, removed) => {
  expect(getDropdownOptions({ values: ['a'], fieldOptions: {}, chosen })).toEqual([a, ...removed]);
});

test('a choice that only the post or the default still has encoded is offered once', () => {
  const form = { values: ['a', 'b c'], fieldOptions: { default_value: 'b%20c' } };
  expect(getDropdownOptions({ ...form, chosen: 'b%20c' })).toEqual([a, b]);
  expect(defaultChoice(form)).toBe('b c');
});

test.each([
  ['b%20c', 'b%20c'],
  ['renamed', ''],
  [undefined, ''],
])('with the default %s, new posts start with "%s"', (default_value, preset) => {
  expect(defaultChoice({ values: 'a,b%20c', fieldOptions: { default_value } })).toBe(preset);
});
