import { type FormField, isSameField } from 'app/vantor/hooks/forms/query/Form';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { FieldType } from '../fieldTypes/FieldType';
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

const isText = ({ type }: FormField) => type === FieldType.textarea;
const rulesOf = ({ type }: FormField) => fieldKinds[type]?.value ?? plainValue;

const isFilled = ({ field, value }: Pick<FilledField, 'field' | 'value'>) =>
  !rulesOf(field).isEmpty(value);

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

/** Moves what stands in these fields to `removed`. */
function takeOut({ state, saved }: WrittenPost, gone: FormField[]): WrittenPost {
  const { form, content, picks, removed = [] } = state;
  const written = writtenIn({ state, saved });
  const filled = gone
    .filter(({ name }) => !isPreset(state, name))
    .map((field) => ({
      field,
      index: form?.fields.indexOf(field) ?? 0,
      value: written[field.name]?.value,
      picks: picks?.[field.name],
    }))
    .filter(isFilled);
  const rest = (entries: FormEntries = {}) =>
    Object.fromEntries(
      Object.entries(entries).filter(([key]) => !gone.some(({ name }) => name === key)),
    );
  return {
    state: {
      ...state,
      content: { ...content, form: rest(content?.form) },
      removed: [...removed, ...filled],
    },
    saved: saved && { ...saved, content: { ...saved.content, form: rest(savedForm(saved)) } },
  };
}

/** Enters again what stood in fields that have returned, unless there is something else by now. */
function putBack(post: WrittenPost, isOffered: (field: FormField) => boolean): PostEditorState {
  const written = writtenIn(post);
  const { removed = [] } = post.state;
  const returned = removed.filter(
    ({ field, value }) =>
      isOffered(field) &&
      !isFilled({ field, value: written[field.name]?.value }) &&
      // Saved picks are records with names, which can't be sent as they are.
      !(rulesOf(field).entriesOf && Array.isArray(value)),
  );
  if (!returned.length) return post.state;
  const enter = (state: PostEditorState, { field: { name }, value, picks }: FilledField) =>
    reducer(state, {
      type: PostStateAction.updateForm,
      formUpdates: { [name]: { value } },
      picks: picks && { [name]: picks },
    });
  const left = removed.filter((entry) => !returned.includes(entry));
  return returned.reduce(enter, { ...post.state, removed: left });
}

/**
 * Puts a post into its form. If that is another one than before, the main text moves to its first text
 * field, before what stands there, unless it has one of the same name.
 */
export function withForm(state: PostEditorState, form: Fields): PostEditorState {
  const names = form.fields.filter(isText).map(({ name }) => name);
  const { mainField = '', content } = state;
  const [to] = names;
  if (!to || names.includes(mainField)) return { ...state, form };
  const { [mainField]: text, ...others } = content?.form ?? {};
  const value = [text?.value, others[to]?.value].filter(Boolean).join('');
  const moved = text && { content: { ...content, form: { ...others, [to]: { value } } } };
  return { ...state, ...moved, form, mainField: to };
}

/**
 * Goes on with the newest version of the form, or with another one. A save would drop what stands in a
 * field that it lacks, or has only for administrators. So it moves to `removed`, where the member can still
 * see and copy it, and back if the field returns.
 */
export function receiveForm(
  { isAdmin, ...post }: WrittenPost & { isAdmin: boolean },
  form: Fields,
): WrittenPost {
  const { form: former, mainField } = post.state;
  const isOther = former?.id !== form.id;
  const takesMainText = isOther && form.fields.some(isText);
  const isOffered = (field: FormField) =>
    (takesMainText && field.name === mainField) ||
    form.fields.some((current) => isSameField(current, field) && isAsked(current, isAdmin));
  const gone = (former?.fields ?? []).filter(
    (field) =>
      isAsked(field, isAdmin) &&
      !isOffered(field) &&
      // What a post was opened with waits for its form unseen.
      !(isOther && isPreset(post.state, field.name)),
  );
  const { state, saved } = gone.length ? takeOut(post, gone) : post;
  return { state: withForm(putBack({ state, saved }, isOffered), form), saved };
}
