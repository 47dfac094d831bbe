/*
 * Adds as many rooms as asked for, each with the given member as its only member and owner. The
 * names combine two word lists, and the running number keeps them apart.
 */
import type { Store } from '../store';
import type { Member } from '../store/members';
import { newRoom } from '../store/rooms';

const PLACES = ['Greenhouse', 'Kiln', 'Terrace', 'Packing table', 'Boathouse', 'Drying loft'];
const MATTERS = [
  'rota',
  'repairs',
  'ideas',
  'orders & returns',
  'minutes of the meetings that could have been a short message',
];

/** Rooms with names of varying length, for testing a very long menu. */
export function seedManyRooms(store: Store, member: Member, count: number): void {
  // Number 1 gives "Kiln 1: repairs". With 6 places and 5 matters, a pair comes back only after 30
  // rooms.
  for (let number = 1; number <= count; number += 1) {
    const place = PLACES[number % PLACES.length];
    const matter = MATTERS[number % MATTERS.length];
    store.rooms.add(
      newRoom({
        name: `${place} ${number}: ${matter}`,
        memberIds: new Set([member.id]),
        ownerIds: new Set([member.id]),
      }),
    );
  }
}
