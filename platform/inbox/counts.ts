import type { Store } from '../store';
import { unreadMessageCounts } from '../store/chat';
import { entriesOf } from '../store/inbox';
import type { Member } from '../store/members';
import { unreadCounts } from '../store/posts';
import { roomsOf } from '../store/rooms';

/** A room's key in the unread counts, which is also the id of its menu link. */
export const roomKey = (roomId: number) => `l${roomId}`;

/** The member's unread counts, keyed by menu link id. */
export function countsOf(store: Store, member: Member): Record<string, number> {
  const { rooms, homefeed, privatePosts } = unreadCounts(store, member);
  const messages = unreadMessageCounts(store, member);
  return {
    ...Object.fromEntries(
      roomsOf(store, member).map(({ id }) => [roomKey(id), messages.get(id) ?? rooms.get(id) ?? 0]),
    ),
    qh: homefeed,
    qpp: privatePosts,
    qnf: entriesOf(store, member.id).filter(({ read }) => !read).length,
  };
}
