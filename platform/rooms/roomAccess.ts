import type { Actor } from '../context';
import { failure, forbidden, found } from '../guards';
import { administersRoom, mayPostIn, maySeeRoom, type Room } from '../store/rooms';

/** Clients recognise this message. */
export const roomRefused = () => failure('Room Not found or unauthorized', 'NOT_FOUND');

/** To an outsider, a private room looks like one that doesn't exist. */
export function visibleRoom({ store, member }: Actor, roomId: number): Room {
  const room = store.rooms.get(roomId);
  if (room && maySeeRoom(room, member)) return room;
  throw roomRefused();
}

export function administeredRoom(actor: Actor, roomId: number): Room {
  const room = visibleRoom(actor, roomId);
  if (!administersRoom(room, actor.member)) throw forbidden('Owners only');
  return room;
}

/** A room that the caller may bring others into. A direct message never takes anybody in. */
export function roomToInviteInto(actor: Actor, roomId: number): Room {
  const room = administeredRoom(actor, roomId);
  if (room.type === 'directMessage') {
    throw forbidden('Nobody can be added to a direct message');
  }
  return room;
}

export function requirePoster({ store, member }: Actor, roomId: number): void {
  const room = found(store.rooms.get(roomId), 'Room');
  if (!mayPostIn(room, member)) throw forbidden('You may not post in this room');
}
