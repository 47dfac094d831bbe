import type { Store } from '../store';
import type { Member } from '../store/members';
import { isCurrent, maySeePost, type Post } from '../store/posts';
import { isCompleted } from './status';

/** Ids are stored as a comma-separated string. */
const idsIn = (post: Post, field: string) =>
  String(post.form[field]?.value ?? '')
    .split(',')
    .map((id) => id.trim())
    .filter(Boolean);

/** Author-chosen ids that other posts use to reference this one as a prerequisite. */
export const altPostIdsOf = (post: Post) => idsIn(post, 'alt_post_id');

const currentWithAltId = (store: Store, altPostId: string) =>
  store.posts.filter((post) => isCurrent(post) && altPostIdsOf(post).includes(altPostId));

export const postsWithAltId = (store: Store, altPostId: string, reader: Member) =>
  currentWithAltId(store, altPostId).filter((post) => maySeePost(store, post, reader));

/**
 * Completing one of the posts that share an id is enough. The member's own count only if nobody else
 * has any, or a learner could skip a lesson by writing an easier one with its id.
 */
function isFulfilled(store: Store, altPostId: string, member: Member): boolean {
  const posts = currentWithAltId(store, altPostId);
  const others = posts.filter(({ authorId }) => authorId !== member.id);
  return (others.length ? others : posts).some(
    (post) => maySeePost(store, post, member) && isCompleted(store, post, member),
  );
}

export const prerequisitesOf = (store: Store, post: Post, reader: Member) =>
  idsIn(post, 'prereq_ids').map((id, index) => ({
    prereq_id: index + 1,
    alt_post_id: id,
    completed: isFulfilled(store, id, reader),
  }));
