import type { Actor } from '../context';
import { failure } from '../guards';
import type { Attachment } from '../store/attachments';
import type { Post } from '../store/posts';
import type { CommentContent } from './comments';
import { mayWriteField } from './fieldAccess';
import { FILE_FIELDS, filesOf } from './formValues';
import type { PostChanges } from './publishPost';

/** An attachment as sent by the editor. */
export interface FileInput {
  id: number;
  note?: string;
  required?: boolean;
  inline?: boolean;
  thumbnailUrl?: string | null;
  deleted?: boolean;
}

type FileLookup = (id: number) => Attachment | undefined;

type Joined = string | readonly (string | number)[];

/** Post content as clients send it: changed fields only, some lists as comma-separated strings. */
export interface ContentInput {
  title?: string;
  form?: Record<string, { value: unknown }>;
  mentions?: Joined;
  tags?: Joined;
  attachments?: FileInput[];
  coverAttachmentId?: number | null;
}

const isRecord = (value: unknown) =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const isPlain = (value: unknown) => !(value instanceof Object);
const isFileList = (value: unknown): value is FileInput[] =>
  Array.isArray(value) && value.every(isRecord);
const isJoined = (value: unknown) =>
  typeof value === 'string' || (Array.isArray(value) && value.every(isPlain));

const SHAPES: Record<keyof ContentInput, (value: unknown) => boolean> = {
  title: (value) => typeof value === 'string',
  form: (value) => isRecord(value) && Object.values(Object(value)).every(isRecord),
  mentions: isJoined,
  tags: isJoined,
  attachments: isFileList,
  coverAttachmentId: (value) => value === null || typeof value === 'number',
};

const TEXT_FIELD = /^(input|textarea)/;

const malformed = (part: string) => failure(`The ${part} is malformed`, 'BAD_USER_INPUT');

/** Checks content sent by a client. A malformed part would fail every list that contains the post. */
export function contentFrom(sent: unknown): ContentInput {
  const content = Object(sent ?? {});
  for (const [part, isValid] of Object.entries(SHAPES)) {
    if (content[part] !== undefined && !isValid(content[part])) throw malformed(part);
  }
  return content;
}

const toList = (value: Joined) => [
  ...new Set((typeof value === 'string' ? value.split(',') : value.map(String)).filter(Boolean)),
];

/** Finds the member's own uploads and the files already attached. Other ids are unknown. */
export const usableFiles =
  ({ store, member }: Actor, attachedIds: number[]): FileLookup =>
  (id) => {
    const file = store.attachments.get(id);
    return file && (file.ownerId === member.id || attachedIds.includes(id)) ? file : undefined;
  };

/** Converts content sent by a client into changes to a comment that has these files. */
export function commentChangesIn(
  actor: Actor,
  attachedIds: number[],
  content: unknown,
): CommentContent {
  const { body, attachments } = Object(content ?? {});
  if (body !== undefined && typeof body !== 'string') throw malformed('body');
  if (attachments && !isFileList(attachments)) throw malformed('attachments');
  return {
    ...(body !== undefined && { body }),
    ...(attachments && { attachmentIds: saveFiles(usableFiles(actor, attachedIds), attachments) }),
  };
}

/** Converts content sent by a client into changes to the stored post. */
export function changesIn(
  actor: Actor,
  post: Post,
  { title, coverAttachmentId, ...written }: ContentInput,
): PostChanges {
  const { store, member } = actor;
  const usable = usableFiles(
    actor,
    filesOf(store, post, member).map(({ id }) => id),
  );

  const changes: PostChanges = {};
  if (title !== undefined) changes.title = title;
  if (coverAttachmentId !== undefined) {
    changes.coverAttachmentId = usable(coverAttachmentId ?? 0)?.id ?? null;
  }
  if (written.tags !== undefined) changes.tags = toList(written.tags);
  if (written.mentions !== undefined) {
    const members = store.members.pick(toList(written.mentions).map(Number));
    changes.mentions = members.map(({ id, alias }) => ({ user_id: id, alias }));
  }
  if (written.attachments) changes.attachmentIds = saveFiles(usable, written.attachments);
  if (written.form) {
    const fields = store.forms.get(post.formId)?.fields ?? [];
    const checked = (name: string, value: unknown) => {
      const type = fields.find((field) => field.name === name)?.type ?? '';
      const files = FILE_FIELDS.has(type) ? (value ?? []) : undefined;
      if (isFileList(files)) return saveFiles(usable, files);
      if (files || (TEXT_FIELD.test(type) && !isPlain(value))) throw malformed(name);
      return value;
    };
    // A draft may still move to a folder where its author has more rights.
    const isAllowed = (name: string) =>
      post.status === 'draft' || mayWriteField(store, post, name, member);
    changes.form = Object.fromEntries(
      Object.entries(written.form)
        .filter(([name]) => isAllowed(name))
        .map(([name, { value }]) => [name, { value: checked(name, value) }]),
    );
  }
  return changes;
}

/**
 * Saves each file's note, flags and thumbnail, and returns the ids of those not deleted, in order. With
 * one file thousands of times, nobody could load the comments that it is among.
 */
export function saveFiles(usable: FileLookup, files: FileInput[]): number[] {
  const ids = files.flatMap(({ id, deleted, note, required, inline, thumbnailUrl }) => {
    const attachment = deleted ? undefined : usable(id);
    if (!attachment) return [];
    attachment.note = note ?? attachment.note;
    attachment.required = required ?? attachment.required;
    attachment.inline = inline ?? attachment.inline;
    const { thumbnails } = attachment.typeSpecificProps;
    if (thumbnailUrl && Array.isArray(thumbnails) && thumbnails.includes(thumbnailUrl)) {
      attachment.thumbnailUrl = thumbnailUrl;
    }
    return id;
  });
  return [...new Set(ids)];
}
