/*
 * Changes forms in the store: it updates and copies them, marks them as deleted and keeps fields
 * as templates. updateForm takes the complete list of fields: fieldFor finds or begins each one,
 * fieldOf fills in its settings, and a stored field missing from the input is removed. New field
 * ids, for updates and copies alike, come from the counter that fieldIds raises in the store.
 */
import type {
  CreateFormFieldTemplateFromFieldInput,
  FormFieldInput,
  UpdateFormInput,
} from '../generated/resolvers';
import { badInput, found, nameOf } from '../guards';
import type { Store } from '../store';
import type { Form, FormField } from '../store/forms';
import { searchTypeOf } from './searchType';

/** Numbers new fields. Call it before a change, so that the ids of removed fields stay taken. */
function fieldIds(store: Store): () => number {
  const taken = store.forms.all().flatMap(({ fields }) => fields.map(({ id }) => id));
  // With a counter of 5 and the fields 3 and 8 this gives 8, so the next new field gets 9.
  store.lastFormFieldId = Math.max(store.lastFormFieldId, ...taken);
  return () => ++store.lastFormFieldId;
}

/** The stored field that an input changes, or the beginnings of a new one. */
function fieldFor(form: Form, { formFieldId, type, name }: FormFieldInput, nextId: () => number) {
  if (formFieldId) {
    return found(
      form.fields.find(({ id }) => id === formFieldId),
      'Form field',
    );
  }
  if (!type || !name || /\s/.test(name)) throw badInput('A new field needs a type and a name');
  return { id: nextId(), type, name };
}

/** Clients of the managed back end send a text as JSON, which means in quotes. */
function valuesOf(sent: unknown): FormField['values'] {
  if (Array.isArray(sent)) return sent;
  const text = String(sent ?? '');
  // The text "red" loses its quotes, while one with a further quote inside, such as "a"b", stays
  // as it is.
  return /^"[^"]*"$/.test(text) ? text.slice(1, -1) : text;
}

/**
 * A setting that the input omits goes back to its default instead of keeping the stored value;
 * only the label is merged with the stored one. An existing field keeps its id, type and name,
 * whatever the input says about them.
 */
function fieldOf(stored: Partial<FormField> & { type: string }, input: FormFieldInput): FormField {
  const searchRules = input.searchRules ?? '';
  return {
    ...stored,
    label: { input: '', post: '', search: '', ...stored.label, ...(input.label as object) },
    options: (input.options ?? {}) as FormField['options'],
    values: valuesOf(input.values),
    required: input.required ?? false,
    security: input.security ?? 'all',
    searchRules,
    searchType: searchTypeOf(stored.type, searchRules),
    validationRegex: input.validationRegex ?? '',
  } as FormField;
}

/** A new field starts empty, also in posts that kept the values of a removed one of its name. */
function forgetValues(store: Store, { id }: Form, names: string[]): void {
  for (const post of names.length ? store.posts.filter(({ formId }) => formId === id) : []) {
    for (const name of names) delete post.form[name];
  }
}

export function updateForm(store: Store, form: Form, input: UpdateFormInput): Form {
  const { name, description, type, options, fields } = input;
  if (fields) {
    const nextId = fieldIds(store);
    const changed = fields.map((field) => fieldOf(fieldFor(form, field, nextId), field));
    const names = new Set(changed.map((field) => field.name));
    // This has to come before the posts and the form are changed, so that duplicate names leave
    // both as they were.
    if (names.size < changed.length) throw badInput('Two fields have the same name');
    // Ids tell new fields from kept ones, because a new field may have the name of a removed one.
    const known = form.fields.map(({ id }) => id);
    const added = changed.filter(({ id }) => !known.includes(id)).map((field) => field.name);
    forgetValues(store, form, added);
    form.fields = changed;
  }
  form.name = nameOf(name ?? form.name, 'form');
  form.description = description ?? form.description;
  form.type = type ?? form.type;
  form.options = { ...form.options, ...(options as object) };
  return form;
}

export function copyForm(store: Store, form: Form, name: string): Form {
  const nextId = fieldIds(store);
  // Nested values such as the label are cloned too, so that editing the copy can't change the
  // source.
  const fields = form.fields.map((field) => ({ ...structuredClone(field), id: nextId() }));
  const { id: _, ...copied } = form;
  return store.forms.add({
    ...copied,
    name: nameOf(name, 'form'),
    fields,
    options: { ...form.options },
  });
}

/** Posts in deleted folders keep their form, so it is only marked. */
export function deleteForm(store: Store, form: Form): Form {
  // A form can be in use without any folder, through these two settings.
  const { profile_form_id, private_message_form_id } = store.organisation.settings;
  const isUsed =
    [profile_form_id, private_message_form_id].includes(form.id) ||
    store.folders.find(({ formId }) => formId === form.id);
  if (isUsed) throw badInput('This form is in use');
  form.deleted = true;
  return form;
}

export function saveFieldAsTemplate(
  store: Store,
  { formFieldId, name, description }: CreateFormFieldTemplateFromFieldInput,
): boolean {
  const fields = store.forms.all().flatMap((form) => form.fields);
  const field = found(
    fields.find(({ id }) => id === formFieldId),
    'Form field',
  );
  // The template is a deep copy without the id, so later changes to the field don't reach it.
  const { id: _, ...copied } = structuredClone(field);
  store.formFieldTemplates.add({
    ...copied,
    templateName: nameOf(name, 'template'),
    templateDescription: description ?? '',
  });
  return true;
}
