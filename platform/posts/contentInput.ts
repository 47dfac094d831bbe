import type { Actor } from '../context';
import { failure } from '../guards';
import type { Attachment } from '../store/attachments';
import type { Post } from '../store/posts';
import type { CommentContent } from './comments';
import { fileFieldsOf, filesOf, mayWriteField } from './formValues';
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

const toList = (value: Joined) =>
  (typeof value === 'string' ? value.split(',') : value.map(String)).filter(Boolean);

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
  const { body, attachments } = (content ?? {}) as { body?: string; attachments?: FileInput[] };
  return {
    ...(typeof body === 'string' && { body }),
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
  if (typeof title === 'string') changes.title = title;
  // Any other title would fail every list that contains the post.
  else if (title !== undefined) throw failure('The title must be text', 'BAD_USER_INPUT');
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
    const fileFields = fileFieldsOf(store, post.formId);
    // A draft may still move to a folder where its author has more rights.
    const isAllowed = (name: string) =>
      post.status === 'draft' || mayWriteField(store, post, name, member);
    changes.form = Object.fromEntries(
      Object.entries(written.form)
        .filter(([name]) => isAllowed(name))
        .map(([name, { value }]) => [
          name,
          {
            value: fileFields.includes(name)
              ? saveFiles(usable, (value ?? []) as FileInput[])
              : value,
          },
        ]),
    );
  }
  return changes;
}

/** Saves each file's note, flags and thumbnail, and returns the ids of those not deleted, in order. */
export function saveFiles(usable: FileLookup, files: FileInput[]): number[] {
  return files.flatMap(({ id, deleted, note, required, inline, thumbnailUrl }) => {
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
}
