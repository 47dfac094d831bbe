import { isEqual } from 'app/_helpers/isEqual';
import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import { savedForm } from '../savedValue';
import type { Compared } from './Compared';

/** The fields of an attachment that an author can edit. */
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

/** `type` is either a category ("image") or a MIME type ("image/png"). */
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
