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

export const postsWithAltId = (store: Store, altPostId: string, reader: Member) =>
  store.posts.filter(
    (post) =>
      isCurrent(post) && altPostIdsOf(post).includes(altPostId) && maySeePost(store, post, reader),
  );

/** The post's prerequisites. If several posts share an id, completing one of them is enough. */
export const prerequisitesOf = (store: Store, post: Post, reader: Member) =>
  idsIn(post, 'prereq_ids').map((id, index) => ({
    prereq_id: index + 1,
    alt_post_id: id,
    completed: postsWithAltId(store, id, reader).some((one) => isCompleted(store, one, reader)),
  }));
