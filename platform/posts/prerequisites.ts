import type { Store } from '../store';
import type { Member } from '../store/members';
import { isCurrent, maySeePost, type Post } from '../store/posts';
import { isCompleted } from './status';

/** Ids are kept as one text, joined by commas. */
const idsIn = (post: Post, field: string) =>
  String(post.form[field]?.value ?? '')
    .split(',')
    .map((id) => id.trim())
    .filter(Boolean);

/** Posts carry ids of their own choice, by which others name them as a prerequisite. */
export const altPostIdsOf = (post: Post) => idsIn(post, 'alt_post_id');

export const postsCarrying = (store: Store, altPostId: string, reader: Member) =>
  store.posts.filter(
    (post) =>
      isCurrent(post) && altPostIdsOf(post).includes(altPostId) && maySeePost(store, post, reader),
  );

/** What the reader has to complete first; one post of those with the same id is enough. */
export const prerequisitesOf = (store: Store, post: Post, reader: Member) =>
  idsIn(post, 'prereq_ids').map((id, index) => ({
    prereq_id: index + 1,
    alt_post_id: id,
    completed: postsCarrying(store, id, reader).some((one) => isCompleted(store, one, reader)),
  }));
