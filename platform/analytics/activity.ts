import type { Store } from '../store';
import type { Post } from '../store/posts';
import type { Visit } from '../store/visits';
import { isIn, type Period } from './period';

export const countMembers = (events: { memberId: number }[]) =>
  new Set(events.map(({ memberId }) => memberId)).size;

/** Groups items by key, the largest group first. */
export function ranked<Item, Key>(items: Item[], keyOf: (item: Item) => Key): [Key, Item[]][] {
  const groups = new Map<Key, Item[]>();
  for (const item of items) {
    const group = groups.get(keyOf(item)) ?? [];
    group.push(item);
    groups.set(keyOf(item), group);
  }
  return [...groups].sort(([, a], [, b]) => b.length - a.length);
}

/** What happened during a period to the published posts that pass `test`. */
export function activityIn(store: Store, period: Period, test: (post: Post) => boolean) {
  const posts = store.posts.filter(
    (post) => post.status === 'published' && !post.deleted && test(post),
  );
  const postIds = new Set(posts.map(({ id }) => id));
  const comments = store.comments.filter(
    ({ postId, draft, deleted }) => postIds.has(postId) && !draft && !deleted,
  );
  const visits = store.visits.filter(({ at }) => isIn(period, at));
  const visitsTo = (kind: Visit['kind']) => visits.filter((visit) => visit.kind === kind);
  const isNew = ({ createdTimestamp }: { createdTimestamp: number }) =>
    isIn(period, createdTimestamp);
  return {
    posts,
    comments,
    newPosts: posts.filter(isNew),
    newComments: comments.filter(isNew),
    visits,
    visitsTo,
    postViews: visitsTo('post').filter(({ targetId }) => postIds.has(targetId)),
  };
}
