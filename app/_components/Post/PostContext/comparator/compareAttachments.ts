import { isEqual } from 'app/_helpers/isEqual';
import type { Attachment, KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { savedForm } from '../savedValue';
import type { Compared } from './Compared';

/** The fields of an attachment that an author can edit. */
const mapToComparableAttachment = (file: Attachment) => {
  const { id, note, thumbnailUrl, required, inline } = file;
  return { id, note, thumbnailUrl, required, inline };
};

/** A video gets its thumbnail from the server after the upload, which is not an edit. */
export const withSavedThumbnails = (files: Attachment[], savedFiles: Attachment[]) =>
  files.map((file, index) => ({
    ...file,
    thumbnailUrl: file.thumbnailUrl ?? savedFiles[index]?.thumbnailUrl,
  }));

export const haveFilesChanged = (files: Attachment[], savedFiles: Attachment[]) =>
  !isEqual(
    withSavedThumbnails(files, savedFiles).map(mapToComparableAttachment),
    savedFiles.map(mapToComparableAttachment),
  );

export function hasAttachmentsChanged({ state, saved }: Compared): boolean {
  const attachments = state.content?.attachments;
  if (!attachments) return false;
  return haveFilesChanged(attachments, saved.content?.attachments ?? []);
}

/** `type` is either a category ("image") or a MIME type ("image/png"). */
const canBeCover = ({ type }: Attachment) => /^(image|video)\b/.test(type ?? '');

function findFile(saved: KnownPost, id: number): Attachment | undefined {
  const inFields = Object.values(savedForm(saved)).flatMap(({ value }) =>
    Array.isArray(value) ? value.filter(canBeCover) : [],
  );
  return [...(saved.content?.attachments ?? []), ...inFields].find((file) => file.id === id);
}

export function hasPostCoverChanged({ state, saved }: Compared): boolean {
  const id = state.content?.coverAttachmentId;
  const coverUrl = saved.content?.coverUrl;
  // A draft's working copy keeps the null after the removal has been saved.
  if (id === null) return !saved.draft || Boolean(coverUrl);
  if (!id) return false;
  const cover = findFile(saved, id);
  return (
    cover !== undefined && cover.url !== coverUrl && (!coverUrl || cover.thumbnailUrl !== coverUrl)
  );
}

/** Whether a draft has the chosen cover already. The draft may not have the file yet. */
export function isCoverSaved({ state, saved }: Compared): boolean {
  const id = state.content?.coverAttachmentId;
  const isKnown = !id || findFile(saved, id) !== undefined;
  return Boolean(saved.draft) && isKnown && !hasPostCoverChanged({ state, saved });
}
