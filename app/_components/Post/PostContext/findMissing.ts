import type { Form, FormField } from 'app/vantor/hooks/forms';
import type { ValidationError } from 'app/vantor/hooks/posts/formValueErrors';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { toContact } from '../fieldTypes/Contact/ContactValue';
import { FieldType } from '../fieldTypes/FieldType';
import { filledEntries } from '../fieldTypes/Metadata/MetadataEntry';
import { savedValue } from './savedValue';
import type { PostEditorState } from './types';

/** The placeholder title of a post that has none yet. */
const UNTITLED = 'Untitled';

interface EditedPost {
  state: PostEditorState;
  saved: KnownPost | null;
  form?: Form;
}

/** Validation errors for the missing title and required fields, in form order. */
export function findMissing({ state, saved, form }: EditedPost): ValidationError[] {
  const title = state.content?.title ?? saved?.content?.title;
  const errors =
    !title?.trim() || title === UNTITLED
      ? [{ inputName: 'title', message: 'Title is required' }]
      : [];
  const required = form?.fields.filter((field) => field.required) ?? [];
  return [...errors, ...required.flatMap((field) => missingIn(field, { state, saved }))];
}

function isEmpty(type: FormField['type'], value: unknown) {
  if (type === FieldType.contact) return !toContact(value).id;
  if (type === FieldType.metadata) return !filledEntries(value).length;
  if (typeof value === 'string') return !value.trim();
  // Removed files stay in their list, so that they can be restored.
  return Array.isArray(value) ? value.every((entry) => entry?.deleted) : !value;
}

function missingIn(
  { name, type, label }: FormField,
  { state, saved }: EditedPost,
): ValidationError[] {
  const entry = state.content?.form?.[name];
  // An edited value overrides the saved one, even when it is empty.
  const value = entry ? entry.value : savedValue(saved, name);
  const what = label.post || label.input;
  if (isEmpty(type, value)) return [{ inputName: name, message: `${what} is required` }];
  // Null is valid here: it marks an event without an end.
  const unset = Object.entries(entry && value && typeof value === 'object' ? value : {})
    .filter(([, member]) => member === undefined)
    .map(([key]) => key);
  if (!unset.length) return [];
  return [{ inputName: name, message: `${what} [${unset.join(', ')}] is required` }];
}
