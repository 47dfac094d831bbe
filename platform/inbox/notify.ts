import { secondsNow } from '../clock';
import type { Actor } from '../context';
import { withoutEntities } from '../plainText';
import { unreadChanged } from '../posts/unreadChanged';
import { entriesOf, type InboxEntry, type NotificationKind, putEntry } from '../store/inbox';
import { appIdOf } from '../store/organisation';
import type { Post } from '../store/posts';
import { deliver } from './deliver';

/** The notification reason, by member id. */
export type Reasons = Map<number, NotificationKind>;

/** What a notification is about. */
interface Subject extends Pick<InboxEntry, 'id' | 'messageId'> {
  /** Plain text. */
  body: string;
  route: string;
}

export function notify(actor: Actor, { id, roomId, title }: Post, reasons: Reasons): void {
  const route = roomId ? `/rooms/${roomId}/posts/${id}` : `/private_posts/${id}`;
  notifyOf(actor, { id, body: withoutEntities(title), route }, reasons);
}

/** Moves the subject to the top of each recipient's inbox and notifies their connected clients. */
export function notifyOf(actor: Actor, { body, route, ...ids }: Subject, reasons: Reasons): void {
  const { store, member, publish } = actor;
  const appId = appIdOf(store);
  const action = 'new_inbox_notification';
  for (const [userId, kind] of reasons) {
    const reader = store.members.get(userId);
    if (!reader || reader === member) continue;
    putEntry(store, userId, {
      ...ids,
      kind,
      actorId: member.id,
      timestamp: secondsNow(),
      read: false,
    });
    publish('notificationListHasNewPost', { appId, userId, action });
    deliver(actor, reader, { kind, body, route });
    unreadChanged(actor, [userId], 0, action);
  }
}

/** Marks an inbox entry as read, or all entries if none is given. */
export function markEntriesRead(actor: Actor, entryId?: number): void {
  const { store, member, publish } = actor;
  const fresh = entriesOf(store, member.id).filter(
    ({ id, read }) => !read && (entryId === undefined || entryId === id),
  );
  if (!fresh.length) return;
  for (const entry of fresh) entry.read = true;
  const action = 'read_inbox_notification';
  publish('notificationListHasBeenRead', { appId: appIdOf(store), userId: member.id, action });
  unreadChanged(actor, [member.id], 0, action);
}
