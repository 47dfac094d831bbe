import { type FormField, isSameField } from 'app/vantor/hooks/forms/query/Form';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { fieldKinds } from '../fieldTypes/fieldKinds';
import { plainValue } from '../fieldTypes/valueRules';
import { isAsked } from './findErrors';
import { isPreset } from './presets';
import { PostStateAction, reducer } from './reducer';
import { savedForm } from './savedValue';
import type { FilledField, FormEntries, PostEditorState } from './types';

interface WrittenPost {
  state: PostEditorState;
  saved: KnownPost | null;
}

type Fields = NonNullable<PostEditorState['form']>;

const rulesOf = ({ type }: FormField) => fieldKinds[type]?.value ?? plainValue;

const isFilled = ({ field, value }: Pick<FilledField, 'field' | 'value'>) =>
  !rulesOf(field).isEmpty(value);

/** Saved picks are records with names, which can't be sent as they are. */
const isSendable = ({ field, value }: FilledField) =>
  !(rulesOf(field).isJoined && Array.isArray(value));

/** The removed fields with something in them, which the next save leaves out. */
export const leftOut = ({ removed = [] }: PostEditorState) => removed.filter(isFilled);

const writtenIn = ({ state, saved }: WrittenPost): FormEntries => ({
  ...savedForm(saved),
  ...state.content?.form,
});

/** Whether the server's answer to a save shows that a filled-in field is gone from the form. */
export function hasDropped(answer: KnownPost, post: WrittenPost): boolean {
  const { form } = post.state;
  if (!form || form.id !== answer.form?.id) return false;
  const written = writtenIn(post);
  return form.fields.some(
    (field) =>
      // Others may be written, but not read.
      field.security === 'all' &&
      !(field.name in savedForm(answer)) &&
      isFilled({ field, value: written[field.name]?.value }),
  );
}

/** The answer to a save, but with what it has dropped. */
export const withDropped = (answer: KnownPost, saved: KnownPost | null): KnownPost => ({
  ...answer,
  content: { ...answer.content, form: { ...savedForm(saved), ...savedForm(answer) } },
});

/**
 * Goes on with the newest version of the form. A save would drop what stands in a field that is gone,
 * or now only open to administrators. So it moves to `removed`, where the member can still see and
 * copy it, and back if the field returns.
 */
export function receiveForm(
  { state, saved, isAdmin }: WrittenPost & { isAdmin: boolean },
  form: Fields,
): WrittenPost {
  const { form: former, content, picks } = state;
  const received = { ...state, form };
  if (former?.id !== form.id) return { state: received, saved };

  const has = (field: FormField) =>
    form.fields.some((current) => isSameField(current, field) && isAsked(current, isAdmin));
  const gone = former.fields.filter((field) => isAsked(field, isAdmin) && !has(field));
  const written = writtenIn({ state, saved });
  const filled = gone
    .filter(({ name }) => !isPreset(state, name))
    .map((field) => ({
      field,
      index: former.fields.indexOf(field),
      value: written[field.name]?.value,
      picks: picks?.[field.name],
    }))
    .filter(isFilled);
  const removed = [...(state.removed ?? []), ...filled];
  const returned = removed.filter((entry) => has(entry.field) && isSendable(entry));
  if (!gone.length && !returned.length) return { state: received, saved };

  const goneNames = gone.map(({ name }) => name);
  const rest = (entries: FormEntries = {}) =>
    Object.fromEntries(Object.entries(entries).filter(([name]) => !goneNames.includes(name)));
  const next = {
    ...received,
    content: { ...content, form: rest(content?.form) },
    removed: removed.filter((entry) => !returned.includes(entry)),
  };
  return {
    state: returned.reduce(enterAgain, next),
    saved: saved && { ...saved, content: { ...saved.content, form: rest(savedForm(saved)) } },
  };
}

function enterAgain(state: PostEditorState, { field: { name }, value, picks }: FilledField) {
  const formUpdates = { [name]: { value } };
  const entered = { formUpdates, picks: picks && { [name]: picks } };
  return reducer(state, { type: PostStateAction.updateForm, ...entered });
}
