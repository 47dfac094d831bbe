import type { Store } from '../store';
import type { Form } from '../store/forms';
import { FILE_FIELDS } from './formValues';
import type { PostChanges } from './publishPost';

/** An attachment as sent by the editor. */
interface FileInput {
  id: number;
  note?: string;
  required?: boolean;
  inline?: boolean;
  deleted?: boolean;
}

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

/** Converts content sent by a client into changes to the stored post. */
export function changesIn(
  store: Store,
  form: Form | undefined,
  { title, coverAttachmentId, ...written }: ContentInput,
): PostChanges {
  const changes: PostChanges = {};
  if (title !== undefined) changes.title = title;
  if (coverAttachmentId !== undefined) changes.coverAttachmentId = coverAttachmentId;
  if (written.tags) changes.tags = toList(written.tags);
  if (written.mentions !== undefined) {
    const members = store.members.pick(toList(written.mentions).map(Number));
    changes.mentions = members.map(({ id, alias }) => ({ user_id: id, alias }));
  }
  if (written.attachments) changes.attachmentIds = saveFiles(store, written.attachments);
  if (written.form) {
    const isFileField = (name: string) =>
      form?.fields.some((field) => field.name === name && FILE_FIELDS.has(field.type));
    changes.form = Object.fromEntries(
      Object.entries(written.form).map(([name, { value }]) => [
        name,
        { value: isFileField(name) ? saveFiles(store, value as FileInput[]) : value },
      ]),
    );
  }
  return changes;
}

/** Saves each file's note and flags, and returns the ids of those not deleted, in order. */
function saveFiles(store: Store, files: FileInput[]): number[] {
  return files.flatMap(({ id, deleted, note, required, inline }) => {
    const attachment = deleted ? undefined : store.attachments.get(id);
    if (!attachment) return [];
    attachment.note = note ?? attachment.note;
    attachment.required = required ?? attachment.required;
    attachment.inline = inline ?? attachment.inline;
    return id;
  });
}
