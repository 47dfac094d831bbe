import { showsProfileFile } from '../profileFields';
import type { Store } from '../store';
import { isOpenTo } from '../store/comments';
import type { Member } from '../store/members';
import { maySeePost } from '../store/posts';
import { postsWith } from './formValues';

/** A file is visible to its uploader, and to whoever is shown it in a post, comment or profile. */
export function maySeeAttachment(store: Store, id: number, member: Member): boolean {
  if (store.attachments.get(id)?.ownerId === member.id) return true;
  const comments = store.comments.filter(
    (comment) =>
      !comment.draft && comment.attachmentIds.includes(id) && isOpenTo(store, comment, member),
  );
  const posts = [
    ...postsWith(store, id, member),
    ...store.posts.pick(comments.map((one) => one.postId)),
  ];
  return (
    posts.some((post) => maySeePost(store, post, member)) || showsProfileFile(store, member, id)
  );
}
