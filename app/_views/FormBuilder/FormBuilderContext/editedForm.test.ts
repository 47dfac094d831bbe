import type { Form, FormField } from 'app/vantor/hooks/forms';
import { expect, test } from 'vitest';
import { type EditedField, formChanges, readChoices, readForm } from './editedForm';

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
  ['a list', ['Town', 'Harbour, east'], ['Town', 'Harbour, east'], ['Town', 'Harbour, east']],
  ['no choices', '', '', ''],
  ['a text with commas', 'Town,Harbour', ['Town', 'Harbour'], ['Town', 'Harbour']],
  ['a single number', 5, ['5'], ['5']],
  ['numbers', [1, 2], ['1', '2'], [1, 2]],
  ['an encoded comma', 'Smith%2C John,Other', ['Smith, John', 'Other'], 'Smith%2C John,Other'],
])('%s: read for editing, and sent back if untouched', (_case, stored, read, sent) => {
  const form = formOf([field(stored)]);
  const edited = readForm(form);
  expect(edited.fields[0]?.values).toEqual(read);
  expect(formChanges(edited, form).fields?.[0]?.values).toEqual(sent);
});

test('sends edited choices decoded, and a new field by type and name', () => {
  const stored = formOf([field('Smith%2C John,Other')]);
  const values = [...(readChoices('Smith%2C John,Other') as string[]), 'New'];
  const added: EditedField = { ...field([]), id: 'b5a6', name: 'till' };
  const form = { ...stored, fields: [{ ...field(values) }, added] };
  expect(formChanges(form, stored).fields).toMatchObject([
    { formFieldId: 1, values: ['Smith, John', 'Other', 'New'] },
    { type: 'dropdown', name: 'till', label: { input: 'Shop', post: 'Shop', search: 'Shop' } },
  ]);
});
