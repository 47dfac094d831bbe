import type { PhraseId } from 'app/_translate';
import type { TranslateFunction } from 'app/_translate/translator';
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
export const UNTITLED = 'Untitled';

/** The recipients' input. No form field can have this name. */
export const RECIPIENTS = '@recipients';

interface EditedPost {
  state: PostEditorState;
  saved: KnownPost | null;
}

interface CheckedPost extends EditedPost {
  form?: Form;
  /** Whether the author administers the post's room. */
  isAdmin: boolean;
  /** Set for a private post that is being written. */
  needsRecipient?: boolean;
  eventEditMode: EventEditMode;
  translate: TranslateFunction;
}

/** Whether the author gets to fill in a field. Otherwise it would block publishing for ever. */
export const isAsked = (field: FormField, isAdmin: boolean) =>
  Boolean(fieldKinds[field.type]?.isAsked(field)) &&
  shouldShow({ ...field, isAdmin, mode: PostMode.edit, saved: null });

/** What keeps a post from being published: missing values and impossible dates, in form order. */
export function findErrors(post: CheckedPost): ValidationError[] {
  const { state, saved, form, isAdmin, translate } = post;
  const hasRecipient = Boolean(state.recipientUserIds?.length || state.recipientEmails?.length);
  const title = state.content?.title ?? saved?.content?.title;
  const errors: ValidationError[] = [];
  if (post.needsRecipient && !hasRecipient)
    errors.push({ inputName: RECIPIENTS, message: translate('recipient_required') });
  if (!title?.trim() || title === UNTITLED)
    errors.push({ inputName: 'title', message: translate('post_title_required') });
  const fieldErrors = form?.fields.flatMap((field) => [
    ...(field.required && isAsked(field, isAdmin) ? missingIn(field, post) : []),
    ...misdatedIn(field, post),
  ]);
  return [...errors, ...(fieldErrors ?? [])];
}

const nameOf = ({ label }: FormField) => label.post || label.input;

/** The date pickers compare days only, so an event could end earlier on the day it starts. */
function misdatedIn(
  field: FormField,
  { state, saved, eventEditMode, translate }: CheckedPost,
): ValidationError[] {
  const event = asEventDatetime(state.content?.form?.[field.name]?.value);
  if (!event) return [];
  const refuse = (reason: PhraseId) => [
    { inputName: field.name, message: translate(reason, { name: nameOf(field) }) },
  ];
  if (event.end_datetime && event.end_datetime < event.start_datetime)
    return refuse('event_end_before_start');
  // A single occurrence may move anywhere, and stay there when its series is edited.
  const before = saved?.recurring?.isRecurring && asEventDatetime(savedValue(saved, field.name));
  const mayBeLater =
    before && (eventEditMode === EventEditMode.only_one || endsBeforeStart(before));
  return !mayBeLater && endsBeforeStart(event) ? refuse('event_series_end_before_start') : [];
}

function missingIn(field: FormField, { state, saved, translate }: CheckedPost): ValidationError[] {
  const { name, type } = field;
  const entry = state.content?.form?.[name];
  // An edited value overrides the saved one, even when it is empty.
  const value = entry ? entry.value : savedValue(saved, name);
  const what = nameOf(field);
  const missing = (label?: string | null) => [
    { inputName: name, message: translate('field_required', { name: label }) },
  ];
  if (fieldKinds[type]?.value.isEmpty(value)) return missing(what);
  // Null is valid here: it marks an event without an end.
  const unset = Object.entries(entry && value && typeof value === 'object' ? value : {})
    .filter(([, member]) => member === undefined)
    .map(([key]) => key);
  return unset.length ? missing(`${what} [${unset.join(', ')}]`) : [];
}
