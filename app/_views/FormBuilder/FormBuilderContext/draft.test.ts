import type { Form, FormField } from 'app/vantor/hooks/forms/query/Form';
import { expect, test } from 'vitest';
import { type Draft, isContested, isEdited, openDraft, receive, revert } from './draft';
import { type EditedField, type FieldId, isSame } from './editedForm';

const field = <Id extends FieldId>(id: Id, name: string, required = false, type = 'text') =>
  ({ id, name, type, required, values: [] }) as unknown as FormField & { id: Id };
const formOf = (name: string, ...fields: FormField[]) => ({ name, fields }) as Form;

const edit = (draft: Draft, name: string, ...fields: EditedField[]): Draft => ({
  ...draft,
  edited: { ...draft.edited, name, fields },
});

const stored = formOf('Loan', field(1, 'tool'), field(2, 'days'));
const opened = openDraft(stored);
const edited = edit(opened, 'Loan', field(2, 'days', true), field('new', 'shop'));

test('a value changed back is no edit, and a revert restores the stored form', () => {
  expect(isEdited(opened)).toBe(false);
  expect(isEdited(edited)).toBe(true);
  expect(isEdited(edit(edited, 'Loan', field(1, 'tool'), field(2, 'days')))).toBe(false);
  expect(revert(edited).edited).toBe(opened.edited);
});

const saving = { ...edited, sent: edited.edited };
const saved = formOf('Loan', field(2, 'days', true), field(3, 'shop'));

test.each<[string, Draft, Form, name: string, fields: EditedField[], unsaved: boolean]>([
  [
    'a refetch of the same form',
    edited,
    structuredClone(stored),
    'Loan',
    edited.edited.fields,
    true,
  ],
  ['a save', saving, saved, 'Loan', saved.fields, false],
  ['a save that changed nothing for the server', saving, stored, 'Loan', stored.fields, false],
  [
    'a save during which the member went on editing',
    edit(saving, 'Loans', field('new', 'shop', true), field('newer', 'till')),
    saved,
    'Loans',
    [field(3, 'shop', true), field('newer', 'till')],
    true,
  ],
  [
    'a save whose answer was lost',
    edit(edited, 'Loan', field(2, 'days', true), field('new', 'shop', true)),
    saved,
    'Loan',
    [field(2, 'days', true), field(3, 'shop', true)],
    true,
  ],
  [
    "a colleague's new field of the same name, but another type",
    edit(opened, 'Loan', ...stored.fields, field('new', 'shop', false, 'date')),
    formOf('Loan', ...stored.fields, field(3, 'shop')),
    'Loan',
    [...stored.fields, field('new', 'shop', false, 'date'), field(3, 'shop')],
    true,
  ],
  [
    "a colleague's save",
    edited,
    formOf('Lending', field(4, 'deposit'), field(1, 'tool'), field(2, 'days')),
    'Lending',
    [field(4, 'deposit'), field(2, 'days', true), field('new', 'shop')],
    true,
  ],
])('after %s', (_case, draft, form, name, fields, unsaved) => {
  const next = receive(draft, form);
  expect(next.edited.name).toBe(name);
  expect(next.edited.fields).toEqual(fields);
  expect(isEdited(next)).toBe(unsaved);
  expect(isSame(next.stored, openDraft(form).stored)).toBe(true);
});

test.each([
  ['renames the form too', formOf('Lending', ...stored.fields), true],
  [
    'removes a field that is being edited, which no save can change',
    formOf('Loan', field(1, 'tool')),
    false,
  ],
  ['adds a field', formOf('Loan', ...stored.fields, field(3, 'deposit')), false],
])('whether edits are contested by a colleague who %s', (_, form, expected) => {
  const both = edit(opened, 'Loans', field(1, 'tool'), field(2, 'days', true));
  expect(isContested(both, form)).toBe(expected);
});
