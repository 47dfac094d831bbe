import type { Store } from '../store';
import { entriesOf } from '../store/inbox';
import type { Member } from '../store/members';
import { unreadCounts } from '../store/posts';
import { roomsOf } from '../store/rooms';

/** A room's key among the counts; its link in the menu has the same id. */
export const roomKey = (roomId: number) => `l${roomId}`;

/** What the member has not read yet, by the ids of the menu's links. */
export function countsOf(store: Store, member: Member): Record<string, number> {
  const { rooms, homefeed, privatePosts } = unreadCounts(store, member);
  return {
    ...Object.fromEntries(
      roomsOf(store, member).map(({ id }) => [roomKey(id), rooms.get(id) ?? 0]),
    ),
    qh: homefeed,
    qpp: privatePosts,
    qnf: entriesOf(store, member.id).filter(({ read }) => !read).length,
  };
}
