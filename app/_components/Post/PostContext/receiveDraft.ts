import { isEqual } from 'app/_helpers/isEqual';
import type { FormField } from 'app/vantor/hooks/forms/query/Form';
import { type KnownPost, mentionsOf } from 'app/vantor/hooks/posts/KnownPost';
import { FieldType } from '../fieldTypes/FieldType';
import { fieldKinds } from '../fieldTypes/fieldKinds';
import { plainValue } from '../fieldTypes/valueRules';
import { changesToSave } from './changesToSave';
import { checkIfPostIsEdited } from './comparator/checkIfPostIsEdited';
import { haveFilesChanged } from './comparator/compareAttachments';
import { RECIPIENTS } from './findErrors';
import { hasStored } from './hasStored';
import { savedForm, savedValue } from './savedValue';
import type { ChangedContent, PostEditorState } from './types';

interface WrittenDraft {
  state: PostEditorState;
  /** The version that the working copy was made on. */
  saved: KnownPost;
  /** If the new version is the answer to a save: what that has sent. The server may store it differently. */
  answered?: PostEditorState;
  isSuperAdmin: boolean;
}

interface ReceivedDraft {
  state: PostEditorState;
  saved: KnownPost;
  /** The parts whose inputs show something else than before. */
  taken: string[];
  /** The parts that the author has changed both here and elsewhere, and must decide about. */
  contested: string[];
}

/** What is changed, shown and taken over as a whole. */
interface Part {
  name: string;
  /** Whether two versions have the same. What only the server adds, such as a video's thumbnail, doesn't count. */
  isSame: (post: KnownPost, other: KnownPost) => boolean;
  /** The working copy's entry alone, or nothing if it has none. */
  entryIn: (state: PostEditorState) => PostEditorState | undefined;
  /** The working copy without it, so that the stored value shows. */
  forget: (state: PostEditorState, stored: KnownPost) => PostEditorState;
  /** A post with the value of another version. */
  restore: (post: KnownPost, from: KnownPost) => KnownPost;
  /** Two changes of it can't be merged, or not shown: a picker would lack the names. */
  isIndivisible?: boolean;
  /** The version's value comes from the server, and is nothing that its author has written. */
  isDerived?: (post: KnownPost) => boolean;
  /** Its input has a state of its own, and doesn't follow the working copy. */
  startsAnew?: boolean;
}

const without = <Value>(record: Record<string, Value> = {}, name: string) =>
  Object.fromEntries(Object.entries(record).filter(([key]) => key !== name));

const hasSame =
  (read: (post: KnownPost) => unknown): Part['isSame'] =>
  (post, other) =>
    isEqual(read(post), read(other));

type StoredContent = NonNullable<KnownPost['content']>;

const contentPart = (
  key: keyof ChangedContent & string,
  stored: keyof StoredContent = key as keyof StoredContent,
): Part => ({
  name: key,
  isSame: hasSame(({ content }) => content?.[stored]),
  entryIn: ({ content }) =>
    content?.[key] === undefined ? undefined : { content: { [key]: content[key] } },
  forget: (state) => ({ ...state, content: { ...state.content, [key]: undefined } }),
  restore: (post, from) => ({
    ...post,
    content: { ...post.content, [stored]: from.content?.[stored] },
  }),
});

const attachments: Part = {
  ...contentPart('attachments'),
  isSame: ({ content }, other) =>
    !haveFilesChanged(content?.attachments ?? [], other.content?.attachments ?? []),
};

const mentions: Part = {
  ...contentPart('mentions'),
  // Their names may change.
  isSame: hasSame((post) => mentionsOf(post).map(({ user_id }) => user_id)),
};

const cover: Part = {
  ...contentPart('coverAttachmentId', 'coverUrl'),
  // It goes with its file.
  isDerived: ({ content }) => !content?.coverUrl,
};

const fieldPart = (field: FormField): Part => {
  const { name, type } = field;
  const kind = fieldKinds[type];
  const { asSent, isEdited, entriesOf } = kind?.value ?? plainValue;
  return {
    name,
    isDerived: () => !kind?.isAsked(field),
    isIndivisible: Boolean(entriesOf),
    startsAnew: type !== FieldType.textarea,
    isSame: (post, other) =>
      !isEdited(asSent(savedValue(post, name)), savedValue(other, name), (html) => html),
    entryIn({ content }) {
      const entry = content?.form?.[name];
      return entry && { content: { form: { [name]: entry } } };
    },
    forget: (state) => ({
      ...state,
      content: { ...state.content, form: without(state.content?.form, name) },
      picks: without(state.picks, name),
    }),
    restore: (post, from) => ({
      ...post,
      content: {
        ...post.content,
        form: { ...savedForm(post), [name]: savedForm(from)[name] },
      },
    }),
  };
};

const place: Part = {
  name: 'place',
  isIndivisible: true,
  isSame: hasSame(({ room, folder }) => [room?.id, folder?.id]),
  entryIn: ({ roomId, folderId }) => (roomId || folderId ? { roomId, folderId } : undefined),
  forget: (state, { room, folder, form }) => ({
    ...state,
    roomId: room?.id,
    folderId: folder?.id,
    formId: form?.id,
  }),
  restore: (post, { room, folder, form }) => ({ ...post, room, folder, form }),
};

const recipients: Part = {
  name: RECIPIENTS,
  isIndivisible: true,
  startsAnew: true,
  isSame: hasSame(({ privatePostRecipients }) => privatePostRecipients?.map(({ id }) => id)),
  entryIn: ({ recipientUserIds, recipientEmails }) =>
    recipientUserIds || recipientEmails ? { recipientUserIds, recipientEmails } : undefined,
  forget: ({ recipientUserIds: _, recipientEmails: __, ...state }) => ({
    ...state,
    picks: without(state.picks, RECIPIENTS),
  }),
  restore: (post, { privatePostRecipients }) => ({ ...post, privatePostRecipients }),
};

const partsOf = ({ form }: PostEditorState, { isPrivate }: KnownPost): Part[] => [
  contentPart('title'),
  attachments,
  cover,
  mentions,
  contentPart('tags'),
  ...(form?.fields ?? []).map(fieldPart),
  isPrivate ? recipients : place,
];

/** Has the part's input show the state's value. */
const show = (state: PostEditorState, { name, startsAnew }: Part): PostEditorState =>
  startsAnew
    ? { ...state, received: { ...state.received, [name]: (state.received?.[name] ?? 0) + 1 } }
    : state;

/**
 * Goes on with the draft as the server has it now, since its author may have continued it on another
 * device. What is untouched here becomes what was written there. What was changed here stays a change, on
 * top of the stored version, unless both have changed the same part: there `saved` stays as it was.
 */
export function receiveDraft(draft: WrittenDraft, newest: KnownPost): ReceivedDraft {
  const { saved, answered = {}, isSuperAdmin } = draft;
  const { form, presets, unanswered = [] } = draft.state;
  let { state } = draft;
  let base = newest;
  const taken: string[] = [];
  const contested: string[] = [];

  const isIn = (entry: PostEditorState | undefined, post: KnownPost) =>
    entry !== undefined && hasStored({ state: { ...entry, form }, saved: post, isSuperAdmin });
  // A preset is no change of the author's.
  const isChange = (entry: PostEditorState) =>
    checkIfPostIsEdited({ state: { ...entry, form, presets }, saved, isSuperAdmin });

  for (const part of partsOf(state, newest)) {
    if (part.isSame(saved, newest) || part.entryIn(answered)) continue;
    if (unanswered.some((sent) => isIn(part.entryIn(sent), newest))) continue;
    const entry = part.entryIn(state);
    if (isIn(entry, newest)) continue;
    if (!entry || !isChange(entry)) {
      state = show(part.forget(state, newest), part);
      if (!part.isDerived?.(newest)) taken.push(part.name);
      continue;
    }
    const changes = changesToSave({ state: { ...entry, form }, saved, newest, isSuperAdmin });
    if (changes.isContested || part.isIndivisible) {
      contested.push(part.name);
      base = part.restore(base, saved);
    } else {
      const { form: fields, ...content } = changes.content;
      const entries = { ...state.content?.form, ...fields };
      const merged = { ...state, content: { ...state.content, ...content, form: entries } };
      state = show(merged, part);
      taken.push(part.name);
    }
  }
  return { state, saved: base, taken, contested };
}

/** Replaces these parts of the working copy with those of another version. */
export function takeParts(state: PostEditorState, from: KnownPost, names: string[]) {
  const parts = partsOf(state, from).filter(({ name }) => names.includes(name));
  return parts.reduce((current, part) => show(part.forget(current, from), part), state);
}
