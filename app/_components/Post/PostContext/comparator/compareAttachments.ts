import { isEqual } from 'app/_helpers/isEqual';
import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import { savedForm } from '../savedValue';
import type { Compared } from './Compared';

/** All that a writer can change about a file. */
export const mapToComparableAttachment = (file: Attachment) => {
  const { id, note, thumbnailUrl, required, inline } = file;
  return { id, note, thumbnailUrl, required, inline };
};

export function hasAttachmentsChanged({ state, saved }: Compared): boolean {
  const attachments = state.content?.attachments;
  if (!attachments) return false;
  const savedAttachments = saved.content?.attachments ?? [];
  return !isEqual(
    attachments.map(mapToComparableAttachment),
    savedAttachments.map(mapToComparableAttachment),
  );
}

/** A file's type is its kind, or a media type such as "image/png". */
const canBeCover = ({ type }: Attachment) => /^(image|video)\b/.test(type ?? '');

export function hasPostCoverChanged({ state, saved }: Compared): boolean {
  const id = state.content?.coverAttachmentId;
  if (id === null) return true;
  if (!id) return false;
  const inFields = Object.values(savedForm(saved)).flatMap(({ value }) =>
    Array.isArray(value) ? value.filter(canBeCover) : [],
  );
  const candidates: Attachment[] = [...(saved.content?.attachments ?? []), ...inFields];
  const cover = candidates.find((candidate) => candidate.id === id);
  return cover !== undefined && cover.url !== saved.content?.coverUrl;
}
