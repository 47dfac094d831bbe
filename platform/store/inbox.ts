import type { Store } from '.';

/** Why a member is told of a post; the kinds are the schema's. */
export type NotificationKind =
  | 'chat'
  | 'following_user'
  | 'like'
  | 'mentioned'
  | 'private_message'
  | 'replied_to_comment'
  | 'replied_to_post'
  | 'subscribed_folder'
  | 'subscribed_loop'
  | 'targeted'
  | 'task_assigned';

/** Tells a member of a post. There is one for each post at most: a later one takes its place. */
export interface InboxEntry {
  /** The post's id. */
  id: number;
  kind: NotificationKind;
  /** Who did what the entry tells of. */
  actorId: number;
  timestamp: number;
  read: boolean;
}

/** Entries by member id, then post id, oldest first. */
export type Inboxes = Map<number, Map<number, InboxEntry>>;

export function putEntry({ inboxes }: Store, memberId: number, entry: InboxEntry): void {
  const entries = inboxes.get(memberId) ?? new Map<number, InboxEntry>();
  entries.delete(entry.id);
  inboxes.set(memberId, entries.set(entry.id, entry));
}

/** A member's inbox, newest first. An entry goes with its post. */
export const entriesOf = ({ inboxes, posts }: Store, memberId: number): InboxEntry[] =>
  [...(inboxes.get(memberId)?.values() ?? [])]
    .filter(({ id }) => !posts.get(id)?.deleted)
    .reverse();
