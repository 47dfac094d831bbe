import type { FormField } from 'app/vantor/hooks/forms/query/Form';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { fieldKinds } from '../fieldTypes/fieldKinds';
import { plainValue } from '../fieldTypes/valueRules';
import { isPreset } from './presets';
import { savedForm } from './savedValue';
import type { FormEntries, PostEditorState, RemovedField } from './types';

interface WrittenPost {
  state: PostEditorState;
  saved: KnownPost | null;
}

type Fields = NonNullable<PostEditorState['form']>;

const isIn = ({ fields }: Fields, { name, type }: FormField) =>
  fields.some((field) => field.name === name && field.type === type);

const isFilled = ({ field, value }: Pick<RemovedField, 'field' | 'value'>) =>
  !(fieldKinds[field.type]?.value ?? plainValue).isEmpty(value);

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

/**
 * Goes on with the newest version of the form. A save would drop what stands in a field that is gone,
 * so it moves to `removed`, where the member can still see and copy it.
 */
export function receiveForm({ state, saved }: WrittenPost, form: Fields): WrittenPost {
  const { form: former, content, picks } = state;
  const received = { ...state, form };
  const isSame = former?.id === form.id;
  const gone = isSame ? former.fields.filter((field) => !isIn(form, field)) : [];
  if (!isSame || !gone.length) return { state: received, saved };

  const written = writtenIn({ state, saved });
  const removed = gone
    .filter((field) => fieldKinds[field.type]?.isAsked(field) && !isPreset(state, field.name))
    .map((field) => ({
      field,
      index: former.fields.indexOf(field),
      value: written[field.name]?.value,
      picks: picks?.[field.name],
    }))
    .filter(isFilled);
  const goneNames = gone.map(({ name }) => name);
  const rest = (entries: FormEntries = {}) =>
    Object.fromEntries(Object.entries(entries).filter(([name]) => !goneNames.includes(name)));
  return {
    state: {
      ...received,
      content: { ...content, form: rest(content?.form) },
      removed: [...(state.removed ?? []), ...removed],
    },
    saved: saved && { ...saved, content: { ...saved.content, form: rest(savedForm(saved)) } },
  };
}
