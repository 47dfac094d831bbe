import type { Store } from '../store';
import type { Attachment } from '../store/attachments';
import { type FormField, fieldChoices } from '../store/forms';
import type { Member } from '../store/members';
import { appIdOf } from '../store/organisation';
import type { FormValue, Post } from '../store/posts';
import { mayReadField, mayWriteField } from './fieldAccess';
import { prerequisitesOf } from './prerequisites';
import { answerOf, attendeesOf } from './status';

type Serializer = (
  value: unknown,
  post: Post,
  store: Store,
  reader: Member,
  field: FormField,
) => unknown;

const entriesIn = (value: unknown) =>
  String(value ?? '')
    .split(',')
    .filter(Boolean);

const files: Serializer = (value, _, store) =>
  store.attachments
    .pick(value as number[])
    .map((attachment) => ({ appId: appIdOf(store), ...attachment }));

export const mentionsIn = (store: Store, value: unknown) =>
  entriesIn(value).map((entry) => mentioned(store, entry));

export function dataSetRowsIn(store: Store, { options }: FormField, value: unknown) {
  const rows = store.dataSetRows.filter(
    ({ dataSetId }) => dataSetId === Number(options.data_set_id),
  );
  // A row that has been deleted since is named after its value.
  return entriesIn(value).map((entry) => ({
    name: rows.find((row) => row.value === entry)?.name ?? entry,
    value: entry,
  }));
}

export const FILE_FIELDS = new Set(['atoms', 'files', 'images', 'video_private']);

const fileFields = (store: Store, formId: number) =>
  (store.forms.get(formId)?.fields ?? []).filter(({ type }) => FILE_FIELDS.has(type));

/** The names of a form's fields that hold attachment ids. */
export const fileFieldsOf = (store: Store, formId: number) =>
  fileFields(store, formId).map(({ name }) => name);

const fileIdsIn = (post: Post, fields: FormField[]) =>
  fields.flatMap(({ name }) => (post.form[name]?.value ?? []) as number[]);

/** A post's attachments and the files in its fields; with a `reader`, the fields they may read. */
export function filesOf(store: Store, post: Post, reader?: Member): Attachment[] {
  const fields = fileFields(store, post.formId).filter(
    ({ security }) => !reader || mayReadField(store, post, security, reader),
  );
  return store.attachments.pick([...post.attachmentIds, ...fileIdsIn(post, fields)]);
}

/** Whether all of a post's readers are offered this file's embed code. */
export function offersEmbed(store: Store, post: Post, attachmentId: number): boolean {
  const fields = fileFields(store, post.formId).filter(
    ({ options, security }) => options.show_embed && !security.startsWith('owners_only'),
  );
  return fileIdsIn(post, fields).includes(attachmentId);
}

/** Converts stored values to response values, for the field types where they differ. */
const SERIALIZERS: Record<string, Serializer> = {
  mention: (value, _, store) => mentionsIn(store, value),
  dataset_select: (value, _post, store, _reader, field) => dataSetRowsIn(store, field, value),
  prereq_ids: (_, post, store, reader) => prerequisitesOf(store, post, reader),
  viewer_input: (value, post, store, reader) => ({
    ...(value as object),
    viewer_input: answerOf(store, post, reader),
    total_attending: attendeesOf(store, post),
  }),
};

/** A post's form values as returned to this reader, without those of fields removed since. */
export function formValuesFor(store: Store, post: Post, reader: Member): Record<string, FormValue> {
  const values: Record<string, FormValue> = {};
  for (const field of store.forms.get(post.formId)?.fields ?? []) {
    const { name, type, security } = field;
    const serialize = FILE_FIELDS.has(type) ? files : SERIALIZERS[type];
    const stored = post.form[name];
    if (!mayReadField(store, post, security, reader)) continue;
    if (serialize && (stored || type === 'viewer_input')) {
      values[name] = { name, value: serialize(stored?.value, post, store, reader, field) };
    } else if (stored) {
      values[name] = stored;
    }
  }
  return values;
}

/** Texts and numbers with a default always have that value, so nobody is asked for one. */
const hasFixedValue = ({ type, options }: FormField) =>
  /^input/.test(type) && Boolean(options.default_value);

/** A dropdown without choices, or a data set that hasn't been chosen yet. */
const offersNothing = (field: FormField) =>
  (field.type === 'dropdown' && !fieldChoices(field).length) ||
  (field.type === 'dataset_select' && !field.options.data_set_id);

const NEVER_WRITTEN = ['label', 'viewer_input'];

/** Whether the author of a post is asked for a value. A field that they can't fill in blocks nothing. */
export const isAuthorAsked = (store: Store, post: Post, field: FormField, author: Member) =>
  !NEVER_WRITTEN.includes(field.type) &&
  !hasFixedValue(field) &&
  !offersNothing(field) &&
  mayWriteField(store, post, field.name, author);

/**
 * Fills in the fixed values, and removes what an author may not write in this folder, such as a
 * value from a folder where they may. Drafts keep it, since they can still move back.
 */
export function finishValues(store: Store, draft: Post, author: Member): void {
  const allowed = Object.entries(draft.form).filter(([name]) =>
    mayWriteField(store, draft, name, author),
  );
  const fixed = (store.forms.get(draft.formId)?.fields ?? [])
    .filter(hasFixedValue)
    .map(({ name, options }): [string, FormValue] => [
      name,
      { name, value: String(options.default_value).replace(':post_id', String(draft.id)) },
    ]);
  draft.form = Object.fromEntries([...allowed, ...fixed]);
}

/** Resolves "users-5" and "groups-2" to their current names. Other text is returned as typed. */
function mentioned(store: Store, entry: string) {
  const id = Number(entry.split('-').at(-1));
  const member = entry.startsWith('users-') && store.members.get(id);
  if (member) return { user_id: id, alias: member.alias };
  const group = entry.startsWith('groups-') && store.groups.get(id);
  return group ? { group_id: id, group_name: group.name } : { name: entry };
}

/** The posts that a file belongs to; with a `reader`, not through a field hidden from them. */
export const postsWith = (store: Store, attachmentId: number, reader?: Member) =>
  store.posts.filter((post) => filesOf(store, post, reader).some(({ id }) => id === attachmentId));
