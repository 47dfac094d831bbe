import type { Store } from '../store';
import type { Form } from '../store/forms';
import { FILE_FIELDS } from './formValues';
import type { PostChanges } from './publishPost';

/** An attachment as its writer left it. */
interface WrittenFile {
  id: number;
  note?: string;
  required?: boolean;
  inline?: boolean;
  deleted?: boolean;
}

type Joined = string | readonly (string | number)[];

/** A post's content as clients send it: what they changed, with some lists joined to texts. */
export interface WrittenContent {
  title?: string;
  form?: Record<string, { value: unknown }>;
  mentions?: Joined;
  tags?: Joined;
  attachments?: WrittenFile[];
  coverAttachmentId?: number | null;
}

const listed = (value: Joined) =>
  (typeof value === 'string' ? value.split(',') : value.map(String)).filter(Boolean);

/** The changes that a written content means for the records of a post. */
export function changesIn(
  store: Store,
  form: Form | undefined,
  { title, coverAttachmentId, ...written }: WrittenContent,
): PostChanges {
  const changes: PostChanges = {};
  if (title !== undefined) changes.title = title;
  if (coverAttachmentId !== undefined) changes.coverAttachmentId = coverAttachmentId;
  if (written.tags) changes.tags = listed(written.tags);
  if (written.mentions !== undefined) {
    const members = store.members.pick(listed(written.mentions).map(Number));
    changes.mentions = members.map(({ id, alias }) => ({ user_id: id, alias }));
  }
  if (written.attachments) changes.attachmentIds = keptFiles(store, written.attachments);
  if (written.form) {
    const holdsFiles = (name: string) =>
      form?.fields.some((field) => field.name === name && FILE_FIELDS.has(field.type));
    changes.form = Object.fromEntries(
      Object.entries(written.form).map(([name, { value }]) => [
        name,
        { value: holdsFiles(name) ? keptFiles(store, value as WrittenFile[]) : value },
      ]),
    );
  }
  return changes;
}

/** Their ids in the order of the list, with what the writer said about each. */
function keptFiles(store: Store, files: WrittenFile[]): number[] {
  return files.flatMap(({ id, deleted, note, required, inline }) => {
    const attachment = deleted ? undefined : store.attachments.get(id);
    if (!attachment) return [];
    attachment.note = note ?? attachment.note;
    attachment.required = required ?? attachment.required;
    attachment.inline = inline ?? attachment.inline;
    return id;
  });
}
