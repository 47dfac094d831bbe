import type { FormFieldInput, UpdateFormInput } from '../generated/resolvers';
import { failure, found } from '../guards';
import type { Store } from '../store';
import type { Form, FormField } from '../store/forms';
import { searchTypeOf } from './searchType';

const nextFieldId = (store: Store) =>
  Math.max(0, ...store.forms.all().flatMap(({ fields }) => fields.map(({ id }) => id))) + 1;

const refusal = (message: string) => failure(message, 'BAD_USER_INPUT');

/** The stored field that an input changes, or the beginnings of a new one. */
function fieldFor(store: Store, form: Form, { formFieldId, type, name }: FormFieldInput) {
  if (formFieldId) {
    return found(
      form.fields.find(({ id }) => id === formFieldId),
      'Form field',
    );
  }
  if (!type || !name || /\s/.test(name)) throw refusal('A new field needs a type and a name');
  return { id: nextFieldId(store), type, name };
}

function fieldOf(stored: Partial<FormField> & { type: string }, input: FormFieldInput): FormField {
  const searchRules = input.searchRules ?? '';
  return {
    ...stored,
    label: { input: '', post: '', search: '', ...stored.label, ...(input.label as object) },
    options: (input.options ?? {}) as FormField['options'],
    values: (input.values ?? '') as FormField['values'],
    required: input.required ?? false,
    security: input.security ?? 'all',
    searchRules,
    searchType: searchTypeOf(stored.type, searchRules),
    validationRegex: input.validationRegex ?? '',
  } as FormField;
}

export function updateForm(store: Store, form: Form, input: UpdateFormInput): Form {
  const { name, description, type, options, fields } = input;
  if (fields) {
    const first = nextFieldId(store);
    const changed = fields.map((field, index) => {
      const stored = fieldFor(store, form, field);
      return fieldOf(field.formFieldId ? stored : { ...stored, id: first + index }, field);
    });
    const names = new Set(changed.map((field) => field.name));
    if (names.size < changed.length) throw refusal('Two fields have the same name');
    form.fields = changed;
  }
  form.name = name ?? form.name;
  form.description = description ?? form.description;
  form.type = type ?? form.type;
  form.options = { ...form.options, ...(options as object) };
  return form;
}

export function copyForm(store: Store, form: Form, name: string): Form {
  const first = nextFieldId(store);
  const fields = form.fields.map((field, index) => ({
    ...structuredClone(field),
    id: first + index,
  }));
  const { id: _, ...copied } = form;
  return store.forms.add({ ...copied, name, fields, options: { ...form.options } });
}

/** Posts in deleted folders keep their form, so it is only marked. */
export function deleteForm(store: Store, form: Form): Form {
  const isUsed = store.folders.find(({ formId }) => formId === form.id);
  if (isUsed || form.type === 'profile') throw refusal('This form is in use');
  form.deleted = true;
  return form;
}

export function saveFieldAsTemplate(store: Store, fieldId: number, name?: string | null): boolean {
  const field = found(
    store.forms
      .all()
      .flatMap(({ fields }) => fields)
      .find(({ id }) => id === fieldId),
    'Form field',
  );
  const { id: _, ...copied } = structuredClone(field);
  store.formFieldTemplates.add({ ...copied, templateName: name ?? '' });
  return true;
}
