import { secondsNow } from '../clock';
import type { Actor } from '../context';
import { phrasesOf } from '../phrases';
import { unreadChanged } from '../posts/unreadChanged';
import { entriesOf, type NotificationKind, putEntry } from '../store/inbox';
import type { Member } from '../store/members';
import { appIdOf } from '../store/organisation';
import type { Post } from '../store/posts';

/** The notification reason, by member id. */
export type Reasons = Map<number, NotificationKind>;

/** Moves the post to the top of each recipient's inbox and notifies their connected clients. */
export function notify(actor: Actor, post: Post, reasons: Reasons): void {
  const { store, member, publish } = actor;
  const appId = appIdOf(store);
  const action = 'new_inbox_notification';
  for (const [userId, kind] of reasons) {
    const reader = store.members.get(userId);
    if (!reader || reader === member) continue;
    putEntry(store, userId, {
      id: post.id,
      kind,
      actorId: member.id,
      timestamp: secondsNow(),
      read: false,
    });
    publish('notificationListHasNewPost', { appId, userId, action });
    publish('notifyUser', {
      appId,
      userId,
      title: `${member.displayName}: ${reasonFor(reader, kind)}`,
      body: post.title,
      iconUrl: member.avatarSrc,
      route: post.roomId ? `/rooms/${post.roomId}/posts/${post.id}` : `/private_posts/${post.id}`,
    });
    unreadChanged(actor, [userId], 0, action);
  }
}

/** The text that explains why an entry is in the inbox, in the reader's language. */
export const reasonFor = ({ language }: Member, kind: NotificationKind) =>
  phrasesOf(language)[`notification_${kind}`] ?? '';

/** Marks the inbox entry for a post as read, or all entries if no post is given. */
export function markEntriesRead(actor: Actor, postId?: number): void {
  const { store, member, publish } = actor;
  const fresh = entriesOf(store, member.id).filter(
    ({ id, read }) => !read && (postId === undefined || postId === id),
  );
  if (!fresh.length) return;
  for (const entry of fresh) entry.read = true;
  const action = 'read_inbox_notification';
  publish('notificationListHasBeenRead', { appId: appIdOf(store), userId: member.id, action });
  unreadChanged(actor, [member.id], 0, action);
}
