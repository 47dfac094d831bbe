/*
 * Checks how fields are built from a type or a template, and which names are refused. Name errors
 * are compared as English text, so rewording those phrases breaks the last test.
 */
import { inEnglish } from 'app/_translate/inEnglish';
import { expect, test } from 'vitest';
import { fieldFromTemplate, nameError, newField } from './newField';

test('a new field starts with the search rule of its type, if there is one', () => {
  expect(newField('shop', 'dropdown').searchRules).toBe('dropdown');
  expect(newField('new', 'checkbox')).not.toHaveProperty('searchRules');
});

test('a new field is labelled with its name, wherever its type has a label', () => {
  expect(newField('shop', 'input').label).toEqual({ input: 'shop', post: 'shop', search: 'shop' });
  expect(newField('shop', 'viewer_input').label).toEqual({ input: '', post: '', search: '' });
});

test('a field from a template keeps its settings, but not its name and id', () => {
  // The choices are one string here and must come out as a list.
  const template = { ...newField('shop', 'dropdown'), id: 7, required: true, values: 'Town,Quay' };
  expect(fieldFromTemplate('branch', template)).toEqual({
    ...template,
    id: expect.any(String),
    name: 'branch',
    values: ['Town', 'Quay'],
  });
});

test.each([
  ['size', 'input name already exist for the curren form'],
  ['shoe size', 'input name already exist for the curren form'],
  ['hat size', 'input name cannot contain spaces'],
  ['tab\t', 'input name cannot contain spaces'],
  ['Size', null],
  ['', null],
])('the name "%s"', (name, error) => {
  // A taken name is reported before its spaces: 'shoe size' gets the first error, 'hat size' the
  // second. Case counts, so 'Size' passes beside 'size'.
  const id = nameError(name, [newField('size', 'input'), newField('shoe size', 'input')]);
  expect(id && inEnglish(id)).toBe(error);
});
