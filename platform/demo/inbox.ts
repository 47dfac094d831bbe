/*
 * Subscribes the members in `FOLLOWED` to their rooms, then turns recent posts and comments into
 * inbox entries. `latestNews` gathers both kinds into one list in order of time, with the reasons
 * for telling each recipient, and `seedInbox` writes the entries from it. The subscriptions have
 * to come first, because the reasons are worked out from the store as it is at that moment.
 */
import { secondsNow } from '../clock';
import { reasonsForComment, reasonsForPost } from '../inbox/announce';
import type { Reasons } from '../inbox/notify';
import { setRoomSubscribed } from '../rooms/subscriptions';
import type { Store } from '../store';
import { putEntry } from '../store/inbox';
import { isCurrent, isRead, type Post } from '../store/posts';
import { idOf } from './rooms';

/** Only activity from the last 30 days goes into the inboxes. */
const SPAN = 30 * 24 * 60 * 60;

/** Rooms that members follow for notifications without owning them. */
const FOLLOWED: Record<string, string[]> = {
  ada: ['Ideas', 'Upper gardens', 'Town shop'],
  hanna: ['The tea school', 'Kitchen table'],
  jun: ['Glassworks', 'Kitchen table', 'Pictures of the week'],
  tomasz: ['Ideas', 'Health & safety'],
};

interface News {
  post: Post;
  actorId: number;
  timestamp: number;
  reasons: Reasons;
}

/** Fills the inboxes by replaying the latest posts and comments in order. */
export function seedInbox(store: Store): void {
  for (const [username, names] of Object.entries(FOLLOWED)) {
    for (const room of store.rooms.filter(({ name }) => names.includes(name))) {
      setRoomSubscribed(store, room, idOf(username), true);
    }
  }
  for (const { post, actorId, timestamp, reasons } of latestNews(store)) {
    for (const [memberId, kind] of reasons) {
      const reader = store.members.get(memberId);
      // Skips ids without a member, and the actor, who gets no entry for their own post or
      // comment.
      if (!reader || memberId === actorId) continue;
      // Authors count as having read their own post, so an entry about somebody else's comment on
      // it starts as read.
      const read = memberId === post.authorId || isRead(store, post, reader);
      putEntry(store, memberId, { id: post.id, kind, actorId, timestamp, read });
    }
  }
}

function latestNews(store: Store): News[] {
  const since = secondsNow() - SPAN;
  const posts = store.posts.filter((post) => isCurrent(post) && post.createdTimestamp > since);
  const comments = store.comments.filter((one) => !one.draft && one.createdTimestamp > since);
  const news = [
    ...posts.map((post) => ({
      post,
      actorId: post.authorId,
      timestamp: post.createdTimestamp,
      reasons: reasonsForPost(store, post),
    })),
    ...comments.flatMap((comment) => {
      const post = store.posts.get(comment.postId);
      // A recent comment is dropped if its post is gone or not current. The age of the post
      // doesn't matter here, so a new comment on an old post still counts.
      if (!post || !isCurrent(post)) return [];
      const { authorId: actorId, createdTimestamp: timestamp } = comment;
      return [{ post, actorId, timestamp, reasons: reasonsForComment(store, post, comment) }];
    }),
  ];
  // Oldest first, so entries are put in as the events happened. The sort is stable: in the same
  // second, posts stay ahead of comments.
  return news.sort((a, b) => a.timestamp - b.timestamp);
}
