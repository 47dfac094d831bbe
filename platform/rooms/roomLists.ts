import type { Context } from '../context';
import { failure, foundMember } from '../guards';
import { type PageRequest, pageOf } from '../paging';
import type { Store } from '../store';
import { isAdministrator, type Member } from '../store/members';
import { isChat, isRoomMember, type Room, roomsOf } from '../store/rooms';
import { hasFinished, lessonsIn } from '../training/courses';

export interface RoomListInput extends PageRequest {
  /** The member whose rooms these are. */
  id?: number | null;
  type?: string | null;
}

/** Another member's rooms: those shared with the caller, or all of them for administrators. */
export function sharedRooms({ store, member }: Context, other: Member): Room[] {
  return roomsOf(store, other).filter(
    (room) => isRoomMember(room, member) || isAdministrator(member),
  );
}

/** Rooms in which the member has completed every course. */
export const completedCourses = (store: Store, rooms: Room[], member: Member) =>
  rooms.filter(({ id }) => hasFinished(store, lessonsIn(store, id), member));

export function roomList(context: Context, input: RoomListInput) {
  const { store } = context;
  const other = foundMember(store, input.id ?? 0);
  const rooms = sharedRooms(context, other);
  const { rows, cursor } = pageOf(ofType(store, rooms, other, input.type), input);
  return {
    roomList: rows.map((room) => ({
      ...room,
      roomUser: { id: other.id, isAdmin: room.ownerIds.has(other.id) },
    })),
    cursor,
  };
}

function ofType(store: Store, rooms: Room[], other: Member, type: RoomListInput['type']) {
  switch (type ?? '') {
    case '':
      return rooms.filter((room) => !isChat(room));
    case 'sharedChats':
      return rooms.filter(isChat);
    case 'completedCourses':
      return completedCourses(store, rooms, other);
    default:
      throw failure(`There is no list of the type ${type}`, 'BAD_USER_INPUT');
  }
}
