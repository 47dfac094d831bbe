import type { Form, FormField } from 'app/vantor/hooks/forms';
import type { ValidationError } from 'app/vantor/hooks/posts/formValueErrors';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { savedValue } from './savedValue';
import type { PostEditorState } from './types';

/** What a title is called as long as nobody has given it a name. */
const UNTITLED = 'Untitled';

interface Written {
  state: PostEditorState;
  saved: KnownPost | null;
  form?: Form;
}

/** What a post lacks before it can be published, in the order of its form. */
export function findMissing({ state, saved, form }: Written): ValidationError[] {
  const title = state.content?.title ?? saved?.content?.title;
  const errors =
    !title || title === UNTITLED ? [{ inputName: 'title', message: 'Title is required' }] : [];
  const required = form?.fields.filter((field) => field.required) ?? [];
  return [...errors, ...required.flatMap((field) => missingIn(field, { state, saved }))];
}

function missingIn({ name, label }: FormField, { state, saved }: Written): ValidationError[] {
  const entry = state.content?.form?.[name];
  // What the writer has set decides, also when that is nothing.
  const value = entry ? entry.value : savedValue(saved, name);
  const what = label.post || label.input;
  if (!value) return [{ inputName: name, message: `${what} is required` }];
  // Null is a value here: an event without an end says so with it.
  const unset = Object.entries(entry && typeof value === 'object' ? value : {})
    .filter(([, member]) => member === undefined)
    .map(([key]) => key);
  if (!unset.length) return [];
  return [{ inputName: name, message: `${what} [${unset.join(', ')}] is required` }];
}
