import type { Form, FormField } from 'app/vantor/hooks/forms/query/Form';
import { expect, test } from 'vitest';
import { type EditedField, formChanges, readForm, wordLabel } from './editedForm';

const field = (values: unknown): FormField => ({
  id: 1,
  name: 'shop',
  type: 'dropdown',
  label: { input: 'Shop', post: 'Shop', search: 'Shop', buttonLabelLabel: 'Kept by the server' },
  values,
  editable: true,
  required: false,
  security: 'all',
});

const formOf = (fields: FormField[]) => ({ fields, options: {} }) as Form;

test.each([
  ['a list', ['Town', 'Harbour, east'], ['Town', 'Harbour, east']],
  ['no choices', '', ''],
  ['a text with commas', 'Town,Harbour', ['Town', 'Harbour']],
  ['a single number', 5, ['5']],
  ['an encoded comma', 'Smith%2C John,Other', 'Smith%2C John,Other'],
])('%s: read for editing, and sent back if untouched', (_case, stored, expected) => {
  const edited = readForm(formOf([field(stored)]));
  expect(edited.fields[0]?.values).toEqual(expected);
  expect(formChanges(edited).fields?.[0]?.values).toEqual(expected);
});

test('sends a new field by type and name, and its choices as texts', () => {
  const added: EditedField = { ...field([{ label: 'Town' }, 'Quay']), id: 'b5a6', name: 'till' };
  expect(formChanges({ ...formOf([]), fields: [added] }).fields).toMatchObject([
    {
      type: 'dropdown',
      name: 'till',
      label: { input: 'Shop', post: 'Shop', search: 'Shop' },
      values: ['Town', 'Quay'],
    },
  ]);
});

test('the labels of a new field follow the first one until they are worded themselves', () => {
  const added = (label: EditedField['label']) => ({ ...field(''), id: 'b5a6', label });
  const named = { input: 'till', post: 'till', search: 'till' };
  const searched = wordLabel(added(named), 'search', 'Which till');
  expect(wordLabel(added(searched), 'input', 'Paid at')).toEqual({
    input: 'Paid at',
    post: 'Paid at',
    search: 'Which till',
  });
  expect(wordLabel({ ...added(named), id: 1 }, 'input', 'Paid at')).toMatchObject({ post: 'till' });
});
