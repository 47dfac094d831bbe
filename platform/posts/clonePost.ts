/*
 * Turns a post into a new draft of the acting member. The files are copied first, which gives a
 * map from old to new ids. Attachments, cover, file fields and inline images are then rewritten
 * through that map.
 */
import type { Actor } from '../context';
import type { Attachment } from '../store/attachments';
import type { Post } from '../store/posts';
import { streamUrl } from '../videos/streams';
import { fileFieldsOf, filesOf, formValuesFor } from './formValues';
import { createDraft, editablePost } from './publishPost';

/** A stream's URLs are signed per attachment, so the copy of a video needs its own. */
function copyFile({ store, member }: Actor, file: Attachment): number {
  const copy = store.attachments.add({ ...file, id: undefined, ownerId: member.id, draft: true });
  const stream = store.streams.get(file.id);
  if (stream) {
    store.streams.set(copy.id, stream);
    // The copy's id goes into the URL, so this has to follow the add.
    const hlsUrl = streamUrl(store, copy.id, 'index.m3u8');
    copy.typeSpecificProps = { ...file.typeSpecificProps, hlsUrl };
  }
  return copy.id;
}

/** Copies a post into a new draft. Files are copied too, so their notes change independently. */
export function clonePost(actor: Actor, id: number): Post {
  const { store, member } = actor;
  const post = editablePost(actor, id);
  const copies = new Map(
    filesOf(store, post, member).map((file) => [file.id, copyFile(actor, file)]),
  );
  // A file that wasn't copied keeps its id, so the draft refers to the existing one.
  const copyOf = (fileId: number) => copies.get(fileId) ?? fileId;
  const fileFields = fileFieldsOf(store, post.formId);
  const copyValue = (name: string, value: unknown) => {
    if (fileFields.includes(name)) return (value as number[]).map(copyOf);
    if (typeof value !== 'string') return structuredClone(value);
    // If file 7 was copied as 12, "INLINE_IMAGE:7" becomes "INLINE_IMAGE:12". Other numbers in the
    // text stay.
    return value.replace(/(?<=INLINE_IMAGE:)\d+/g, (fileId) => String(copyOf(Number(fileId))));
  };
  // Fields without a value for this member are left out, so the draft doesn't reveal them.
  const readable = formValuesFor(store, post, member);

  return createDraft(actor, {
    folderId: post.folderId ?? undefined,
    title: post.title,
    tags: post.tags,
    mentions: post.mentions,
    recipientIds: post.recipientIds,
    attachmentIds: post.attachmentIds.map(copyOf),
    coverAttachmentId: post.coverAttachmentId && copyOf(post.coverAttachmentId),
    form: Object.fromEntries(
      Object.entries(post.form)
        .filter(([name]) => name in readable)
        .map(([name, { value }]) => [name, { value: copyValue(name, value) }]),
    ),
  });
}
