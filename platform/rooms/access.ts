import type { Context } from '../context';
import { failure } from '../guards';
import { administersRoom, maySeeRoom, type Room } from '../store/rooms';

/** Private rooms are reported as "not found" to members without access. */
export function visibleRoom({ store, member }: Context, roomId: number): Room {
  const room = store.rooms.get(roomId);
  if (room && maySeeRoom(room, member)) return room;
  // Clients recognise this message.
  throw failure('Room Not found or unauthorized', 'NOT_FOUND');
}

/** A room that the caller owns, or may manage as an administrator. */
export function administeredRoom(context: Context, roomId: number): Room {
  const room = visibleRoom(context, roomId);
  if (!administersRoom(room, context.member)) throw failure('Owners only', 'FORBIDDEN');
  return room;
}
