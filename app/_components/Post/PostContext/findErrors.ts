import type { Form, FormField } from 'app/vantor/hooks/forms/query/Form';
import type { ValidationError } from 'app/vantor/hooks/posts/formValueErrors';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { asEventDatetime } from '../fieldTypes/EventDatetime/EventDatetimeValue';
import { endsBeforeStart } from '../fieldTypes/EventDatetime/Repeat/series';
import { fieldKinds } from '../fieldTypes/fieldKinds';
import { shouldShow } from '../PostFormFields/shouldShow';
import { savedValue } from './savedValue';
import { EventEditMode, type PostEditorState, PostMode } from './types';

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
  eventEditMode: EventEditMode;
}

/** Whether the author gets to fill in a field. Otherwise it would block publishing for ever. */
const isAsked = (field: FormField, isAdmin: boolean) =>
  Boolean(fieldKinds[field.type]?.isAsked(field)) &&
  shouldShow({ ...field, isAdmin, mode: PostMode.edit, saved: null });

/** What keeps a post from being published: missing values and impossible dates, in form order. */
export function findErrors(post: CheckedPost): ValidationError[] {
  const { state, saved, form, isAdmin } = post;
  const title = state.content?.title ?? saved?.content?.title;
  const errors =
    !title?.trim() || title === UNTITLED
      ? [{ inputName: 'title', message: 'Title is required' }]
      : [];
  const fieldErrors = form?.fields.flatMap((field) => [
    ...(field.required && isAsked(field, isAdmin) ? missingIn(field, { state, saved }) : []),
    ...misdatedIn(field, post),
  ]);
  return [...errors, ...(fieldErrors ?? [])];
}

const nameOf = ({ label }: FormField) => label.post || label.input;

/** The date pickers compare days only, so an event could end earlier on the day it starts. */
function misdatedIn(
  field: FormField,
  { state, saved, eventEditMode }: CheckedPost,
): ValidationError[] {
  const event = asEventDatetime(state.content?.form?.[field.name]?.value);
  if (!event) return [];
  const refuse = (reason: string) => [
    { inputName: field.name, message: `${nameOf(field)}: ${reason}` },
  ];
  if (event.end_datetime && event.end_datetime < event.start_datetime)
    return refuse('the end is before the start');
  // A single occurrence may move anywhere.
  const isOneOfSeries = saved?.recurring?.isRecurring && eventEditMode === EventEditMode.only_one;
  return !isOneOfSeries && endsBeforeStart(event) ? refuse('the series ends before it starts') : [];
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
