import type { Store } from '.';
import { isInChat } from './chat';
import { maySeePost } from './posts';

/** Why a member is notified of a post. Values come from the schema's NotificationType. */
export type NotificationKind =
  | 'chat'
  | 'following_post'
  | 'following_user'
  | 'like'
  | 'mentioned'
  | 'private_message'
  | 'replied_to_comment'
  | 'replied_to_post'
  | 'subscribed_folder'
  | 'subscribed_loop'
  | 'subscribed_search'
  | 'targeted'
  | 'task_assigned';

/** A notification. A member has at most one per post or chat; a newer one replaces it. */
export interface InboxEntry {
  /** The post's id, or a chat's `chatEntryId`. */
  id: number;
  /** For a chat, its latest notified message. */
  messageId?: number;
  kind: NotificationKind;
  /** The member who triggered the notification. */
  actorId: number;
  timestamp: number;
  read: boolean;
}

/** Negative, so that it is never a post's id. */
export const chatEntryId = (roomId: number) => -roomId;

/** Entries by member id, then entry id, oldest first. */
export type Inboxes = Map<number, Map<number, InboxEntry>>;

export function putEntry({ inboxes }: Store, memberId: number, entry: InboxEntry): void {
  const entries = inboxes.get(memberId) ?? new Map<number, InboxEntry>();
  entries.delete(entry.id);
  inboxes.set(memberId, entries.set(entry.id, entry));
}

/** A member's inbox, newest first, without entries for deleted posts and messages. */
export function entriesOf(store: Store, memberId: number): InboxEntry[] {
  const member = store.members.get(memberId);
  const isReadable = ({ id, messageId }: InboxEntry) => {
    const message = store.chatMessages.get(messageId ?? 0);
    if (message) return !message.deleted && !!member && isInChat(store, message.roomId, member);
    const post = store.posts.get(id);
    return !!post && !!member && maySeePost(store, post, member);
  };
  return [...(store.inboxes.get(memberId)?.values() ?? [])].filter(isReadable).reverse();
}
