/*
 * Builds the demo's rooms from the compact rows of ROOMS, translating usernames and places into
 * member ids. An id is a position in PEOPLE counted from one, so the members must be stored in
 * that same order. Other seeds use idOf for the same translation.
 */
import type { Store } from '../store';
import type { SvgIcon } from '../store/badges';
import { DEFAULT_OPTIONS, newRoom } from '../store/rooms';
import { FORMS } from './forms';
import { storeImage } from './images';
import { PEOPLE, PLACES } from './people';
import { EVERYBODY, ROOMS, type RoomRow } from './roomList';

/** Rooms with their folders, members and owners. */
export function seedRooms(store: Store): void {
  for (const row of ROOMS) seedRoom(store, row);
}

const roomIcon = (name: string, backgroundColor: string): SvgIcon => ({
  name,
  color: '#FFFFFF',
  secondaryColor: null,
  backgroundColor,
  spin: false,
  type: 'solid',
});

function seedRoom(store: Store, row: RoomRow): void {
  const [name, icon, colour, members, owners, folders, description, more] = row;
  // What is not a room option is taken out first, so that the rest can be laid over
  // DEFAULT_OPTIONS.
  const { isPrivate = false, banner, postList = 'room', ...options } = more ?? {};
  // Owners are separated by single blanks, and an unknown one stops the seeding with idOf's error.
  // They are also added to the members below, so a row need not list them twice.
  const ownerIds = new Set(owners.split(' ').map(idOf));
  const room = store.rooms.add(
    newRoom({
      name,
      description,
      isPrivate,
      svgIcon: roomIcon(icon, colour),
      bannerIconUrl: banner ? storeImage(store, [banner, 'panorama']) : null,
      options: { ...DEFAULT_OPTIONS, ...options },
      defaults: { postList, dashboard: 'details', mobileView: 'postList' },
      memberIds: new Set([...membersOf(members), ...ownerIds]),
      ownerIds,
      subscriberIds: new Set(ownerIds),
    }),
  );
  // Each folder gets a Set of its own, so a later change to one folder's subscribers leaves the
  // others and the owners alone.
  for (const [folder, form] of Object.entries(folders)) {
    store.folders.add({
      roomId: room.id,
      name: folder,
      formId: FORMS[form],
      subscriberIds: new Set(ownerIds),
    });
  }
}

/** A member's id by username. */
export function idOf(username: string): number {
  const index = PEOPLE.findIndex((person) => person.username === username);
  if (index < 0) throw new Error(`Nobody is called ${username}`);
  return index + 1;
}

/**
 * The text is split twice: at commas alone for places, so that a place with a blank in its name
 * stays whole, and at blanks too for usernames. Going through PEOPLE yields each person once, even
 * if both their place and their name are given.
 */
function membersOf(members: string): number[] {
  const places = members.split(',').filter((name) => PLACES.includes(name));
  const names = members.split(/[ ,]/);
  return PEOPLE.flatMap(({ username, place }, index) =>
    members === EVERYBODY || places.includes(place) || names.includes(username) ? [index + 1] : [],
  );
}
