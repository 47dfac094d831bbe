import type { Store } from '../store';
import type { Member } from '../store/members';
import type { Post } from '../store/posts';

/** The members in a mention field, directly or through a group. */
export function namedIn(store: Store, post: Post, fieldName: string): Member[] {
  const entries = String(post.form[fieldName]?.value ?? '').split(',');
  return store.members.filter(
    ({ id, groupIds }) =>
      entries.includes(`users-${id}`) ||
      groupIds.some((groupId) => entries.includes(`groups-${groupId}`)),
  );
}
