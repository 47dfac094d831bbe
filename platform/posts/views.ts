import type { Actor } from '../context';
import type { Store } from '../store';
import { type Comment, isOpenTo } from '../store/comments';
import { isRead, type Post } from '../store/posts';
import { isNamedTo } from './participants';
import { readerIds } from './publishPost';

/** Who has opened the post, latest first. For a comment, only views since it was created. */
export function viewsOf(
  { store, member: reader }: Pick<Actor, 'store' | 'member'>,
  post: Post,
  { createdTimestamp, editedTimestamp }: Post | Comment,
) {
  const views = store.views.of(post.id).flatMap(([memberId, timestamp]) => {
    const user = store.members.get(memberId);
    if (!user || timestamp < createdTimestamp || !isNamedTo(store, post, reader, user)) return [];
    return [{ user, timestamp, sinceEdit: timestamp >= (editedTimestamp ?? 0) }];
  });
  views.sort((a, b) => b.timestamp - a.timestamp);
  return { total: views.length, views };
}

/** Members of the post's audience who haven't read it (or the given comment) yet. */
export function unreadsOf(store: Store, post: Post, comment?: Comment) {
  const unreads = store.members.pick(readerIds({ store }, post)).filter((member) => {
    if (member.disabled) return false;
    if (!comment) return !isRead(store, post, member);
    if (comment.authorId === member.id || !isOpenTo(store, comment, member)) return false;
    return (store.views.at(post.id, member.id) ?? 0) < comment.createdTimestamp;
  });
  return { total: unreads.length, unreads };
}
