import { recordVisit, type Visitor } from '../analytics/recordVisit';
import type { Actor } from '../context';
import type { Store } from '../store';
import type { Attachment } from '../store/attachments';
import type { Member } from '../store/members';
import type { Post } from '../store/posts';
import { filesOf, postsWith } from './formValues';

/** Whether the member has seen each of the post's required files. */
export const isMaterialDone = (store: Store, post: Post, member: Member) =>
  filesOf(store, post).every(({ id, required }) => !required || store.filesSeen.has(id, member.id));

/** Counts for every post that the file is attached to. */
export function fileSeen({ store, member, publish }: Actor, id: number): void {
  if (store.filesSeen.has(id, member.id)) return;
  store.filesSeen.set(id, member.id);
  if (!store.attachments.get(id)?.required) return;
  for (const post of postsWith(store, id)) publish('postPublished', post);
}

/** Somebody has downloaded a file, or had it displayed by the browser. */
export function fileOpened(
  reader: Actor & Visitor,
  { id, type, typeSpecificProps }: Attachment,
): void {
  recordVisit(reader, 'file', id);
  // A video still has to be watched, and a course to be finished.
  if (!type.startsWith('video/') && !typeSpecificProps.scormFolderUrl) fileSeen(reader, id);
}
