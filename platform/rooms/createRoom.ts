import type { Context } from '../context';
import type { CreateChatRoomInput, CreateRoomInput } from '../generated/resolvers';
import { badInput, forbidden, foundMember, nameOf } from '../guards';
import { roomKey } from '../inbox/counts';
import { menuChanged } from '../menu/menuChanged';
import type { Store } from '../store';
import { fileAt } from '../store/files';
import { DEFAULT_OPTIONS, newRoom, type Room, UNNAMED_DIRECT_MESSAGE } from '../store/rooms';
import { addFolder, defaultIconUrl, subscribe } from './editRoom';
import { admit, invitationsOf } from './invitations';
import { changeMembership } from './membership';
import { readRoomInput } from './roomInput';

function requireInternal({ member }: Context): void {
  if (member.external) throw forbidden('External members cannot create rooms');
}

const storedImage = (store: Store, url?: string | null) => (url && fileAt(store, url) ? url : null);

export function createRoom(context: Context, input: CreateRoomInput): Room {
  requireInternal(context);
  const { store, member } = context;
  const base = { ...DEFAULT_OPTIONS, allowRoomOwnersToFeaturePosts: false };
  const { details, folders } = readRoomInput(context, input, base);
  if (folders.length === 0) throw badInput('A room needs a folder');
  const invitations = invitationsOf(context, input);

  const room = store.rooms.add(
    newRoom({
      ...details,
      iconUrl: storedImage(store, input.icon) ?? defaultIconUrl(store),
      bannerIconUrl: storedImage(store, input.banner),
    }),
  );
  for (const folder of folders) addFolder(store, room, folder);

  // Rooms in the default category are listed by name, without being placed.
  const category = store.menu.groups.get(input.createdFromCategory ?? '');
  if (category && !category.fixed) category.children.push(roomKey(room.id));

  changeMembership(context, room, () =>
    admit(store, room, [{ member, role: 'owner' }, ...invitations]),
  );
  subscribe(store, room, room.ownerIds);
  return room;
}

export function createChatRoom(context: Context, input: CreateChatRoomInput): Room {
  requireInternal(context);
  const { store, member } = context;
  const { userIds, isDM } = input;
  const invited = userIds.map((id) => foundMember(store, id).id);
  const memberIds = new Set([member.id, ...invited]);
  if (isDM && memberIds.size < 2) throw badInput('A direct message needs another member');

  const isSame = (room: Room) =>
    room.type === 'directMessage' &&
    room.memberIds.size === memberIds.size &&
    [...memberIds].every((id) => room.memberIds.has(id));
  const existing = isDM && store.rooms.find(isSame);
  if (existing) return existing;

  const room = store.rooms.add(
    newRoom({
      name: isDM ? UNNAMED_DIRECT_MESSAGE : nameOf(input.name, 'chat'),
      type: isDM ? 'directMessage' : 'chat',
      isPrivate: true,
      options: { ...DEFAULT_OPTIONS, hidePostsFromHomefeed: true },
      memberIds,
      ownerIds: new Set(isDM ? memberIds : [member.id]),
      subscriberIds: new Set(memberIds),
    }),
  );
  menuChanged(context, memberIds);
  return room;
}
