import type { Form, FormField } from 'app/vantor/hooks/forms/query/Form';
import type { ValidationError } from 'app/vantor/hooks/posts/formValueErrors';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { asEventDatetime } from '../fieldTypes/EventDatetime/EventDatetimeValue';
import { fieldKinds } from '../fieldTypes/fieldKinds';
import { shouldShow } from '../PostFormFields/shouldShow';
import { savedValue } from './savedValue';
import { type PostEditorState, PostMode } from './types';

/** The placeholder title of a post that has none yet. */
const UNTITLED = 'Untitled';

interface EditedPost {
  state: PostEditorState;
  saved: KnownPost | null;
}

interface CheckedPost extends EditedPost {
  form?: Form;
  /** Whether the author administers the post's room. */
  isAdmin: boolean;
}

/** Whether the author gets to fill in a field. Otherwise it would block publishing for ever. */
const isAsked = (field: FormField, isAdmin: boolean) =>
  Boolean(fieldKinds[field.type]?.isAsked(field)) &&
  shouldShow({ ...field, isAdmin, mode: PostMode.edit, saved: null });

/** What keeps a post from being published: missing values and impossible dates, in form order. */
export function findErrors({ state, saved, form, isAdmin }: CheckedPost): ValidationError[] {
  const title = state.content?.title ?? saved?.content?.title;
  const errors =
    !title?.trim() || title === UNTITLED
      ? [{ inputName: 'title', message: 'Title is required' }]
      : [];
  const fieldErrors = form?.fields.flatMap((field) => [
    ...(field.required && isAsked(field, isAdmin) ? missingIn(field, { state, saved }) : []),
    ...misdatedIn(field, state),
  ]);
  return [...errors, ...(fieldErrors ?? [])];
}

const nameOf = ({ label }: FormField) => label.post || label.input;

/** The date pickers compare days only, so an event could end earlier on the day it starts. */
function misdatedIn(field: FormField, { content }: PostEditorState): ValidationError[] {
  const event = asEventDatetime(content?.form?.[field.name]?.value);
  if (!event?.end_datetime || event.end_datetime >= event.start_datetime) return [];
  return [{ inputName: field.name, message: `${nameOf(field)}: the end is before the start` }];
}

function missingIn(field: FormField, { state, saved }: EditedPost): ValidationError[] {
  const { name, type } = field;
  const entry = state.content?.form?.[name];
  // An edited value overrides the saved one, even when it is empty.
  const value = entry ? entry.value : savedValue(saved, name);
  const what = nameOf(field);
  if (fieldKinds[type]?.value.isEmpty(value)) {
    return [{ inputName: name, message: `${what} is required` }];
  }
  // Null is valid here: it marks an event without an end.
  const unset = Object.entries(entry && value && typeof value === 'object' ? value : {})
    .filter(([, member]) => member === undefined)
    .map(([key]) => key);
  if (!unset.length) return [];
  return [{ inputName: name, message: `${what} [${unset.join(', ')}] is required` }];
}
