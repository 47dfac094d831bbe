import type { Store } from '.';
import type { SvgIcon } from './badges';
import { isAdministrator, type Member } from './members';

/** Room settings, controlled by the owners. */
export interface RoomOptions {
  doNotHideFromHomefeed: boolean;
  doNotAllowLeaving: boolean;
  allowRoomOwnersToFeaturePosts: boolean;
  subscribeAllMembers: boolean;
  hidePostsFromHomefeed: boolean;
  /** By title instead of newest first. */
  sortAlpha: 'default' | 'titleAlphaAsc' | 'titleAlphaDesc';
  onlyOwnersPost: boolean;
  prohibitComments: boolean;
  requestRoom: boolean;
  wiki: boolean;
  autoArchive: { isActive: boolean; daysAfter: number };
}

/** What a room opens with, as its owners chose it. A choice that no folder supports is ignored. */
export interface RoomDefaults {
  /** "room", or a view such as "upcomingEvents"; see `rooms/postViews.ts`. */
  postList: string;
  /** The key of a page. */
  dashboard: string;
  mobileView: 'postList' | 'dashboardPage';
}

export interface Room {
  id: number;
  name: string;
  description: string;
  /** "room", or "chat" and "directMessage" for conversations. */
  type: string;
  isPrivate: boolean;
  iconUrl: string | null;
  bannerIconUrl: string | null;
  svgIcon: SvgIcon | null;
  options: RoomOptions;
  defaults: RoomDefaults;
  /** The ticket fields that the help-desk page counts, once its admins have chosen. */
  helpDeskFields?: string[];
  memberIds: Set<number>;
  ownerIds: Set<number>;
  /** Members who want to be notified of each new post. */
  subscriberIds: Set<number>;
  /** Only on a copy in a list of subscriptions: whose flags it reports, instead of the caller's. */
  listedFor?: number;
  /** Per-member overrides of whether the room shows in the home feed. */
  homefeedChoices: Map<number, boolean>;
}

export const DEFAULT_OPTIONS: RoomOptions = {
  doNotHideFromHomefeed: false,
  doNotAllowLeaving: false,
  allowRoomOwnersToFeaturePosts: true,
  subscribeAllMembers: false,
  hidePostsFromHomefeed: false,
  sortAlpha: 'default',
  onlyOwnersPost: false,
  prohibitComments: false,
  requestRoom: false,
  wiki: false,
  autoArchive: { isActive: false, daysAfter: 60 },
};

/** A new room, with defaults for omitted fields. */
export const newRoom = (seed: Pick<Room, 'name'> & Partial<Room>): Omit<Room, 'id'> => ({
  description: '',
  type: 'room',
  isPrivate: false,
  iconUrl: null,
  bannerIconUrl: null,
  svgIcon: null,
  options: DEFAULT_OPTIONS,
  defaults: { postList: 'room', dashboard: 'details', mobileView: 'postList' },
  memberIds: new Set(),
  ownerIds: new Set(),
  subscriberIds: new Set(),
  homefeedChoices: new Map(),
  ...seed,
});

/** A preset for creating a room. */
export interface RoomTemplate {
  name: string;
  description: string;
  options: Omit<RoomOptions, 'sortAlpha'> & { roomSort: RoomOptions['sortAlpha'] };
  folders: RoomTemplateFolder[];
}

export interface RoomTemplateFolder {
  name: string;
  formId: number;
}

export const isRoomMember = ({ memberIds }: Room, { id }: Member) => memberIds.has(id);

/** Owners and administrators. The latter cannot manage, and so enter, other people's chats. */
export const administersRoom = (room: Room, member: Member) =>
  room.ownerIds.has(member.id) ||
  (isAdministrator(member) && (!isChat(room) || isRoomMember(room, member)));

/** Guests always need an invitation, since any room's owner can create a guest. */
export const needsInvitation = (room: Room, { external }: Member) =>
  room.isPrivate || isChat(room) || external;

export const mayJoinRoom = (room: Room, member: Member) =>
  administersRoom(room, member) || !needsInvitation(room, member);

/** Anyone may see a public room, but only its members may read its posts. */
export const maySeeRoom = (room: Room, member: Member) =>
  !room.isPrivate || mayReadRoom(room, member);

export const mayReadRoom = (room: Room, member: Member) =>
  isRoomMember(room, member) || (isAdministrator(member) && !isChat(room));

/** Whether a member reads the room, or could by joining it without asking anybody. */
export const mayEnterRoom = (room: Room, member: Member) =>
  mayReadRoom(room, member) || mayJoinRoom(room, member);

export const mayPostIn = (room: Room, member: Member) =>
  administersRoom(room, member) || (isRoomMember(room, member) && !room.options.onlyOwnersPost);

export function showsInHomefeed(room: Room, { id }: Member): boolean {
  if (!room.memberIds.has(id)) return false;
  const { doNotHideFromHomefeed: isLocked, hidePostsFromHomefeed } = room.options;
  const ownChoice = isLocked ? undefined : room.homefeedChoices.get(id);
  return ownChoice ?? !hidePostsFromHomefeed;
}

/** Conversations are rooms too, with a screen of their own. */
export const isChat = ({ type }: Room) => type === 'chat' || type === 'directMessage';

export const UNNAMED_DIRECT_MESSAGE = 'Direct Message';

/** Until it is renamed, a direct message is called after its other members. */
export function roomNameFor(store: Store, room: Room, viewer: Member): string {
  if (room.type !== 'directMessage' || room.name !== UNNAMED_DIRECT_MESSAGE) return room.name;
  const others = store.members.pick([...room.memberIds]).filter(({ id }) => id !== viewer.id);
  return others.map(({ displayName }) => displayName).join(', ') || room.name;
}

/** The rooms a member belongs to, conversations included. */
export const roomsOf = (store: Store, member: Member) =>
  store.rooms.filter((room) => isRoomMember(room, member));

/** The ids of the matching rooms, without the private ones that the viewer may not see. */
export const visibleRoomIds = (store: Store, viewer: Member, matches: (room: Room) => boolean) =>
  store.rooms.filter((room) => matches(room) && maySeeRoom(room, viewer)).map(({ id }) => id);
