import type { Context } from '../context';
import type { Store } from '../store';
import type { Folder } from '../store/folders';
import { EVENT_TYPES } from '../store/forms';
import { grantingGroup } from '../store/groups';
import type { Member } from '../store/members';
import {
  administersRoom,
  isChat,
  isRoomMember,
  mayJoinRoom,
  mayPostIn,
  type Room,
  showsInHomefeed,
} from '../store/rooms';
import { ALL_POSTS, viewsFor } from './postViews';

/** Room pages and the form types that they are for, between the details and analytics pages. */
const PAGES = [
  { formTypes: EVENT_TYPES, page: { key: 'events', icon: 'faCalendar', label: 'events' } },
  { formTypes: ['help_desk'], page: { key: 'helpdesk', icon: 'faTicketAlt', label: 'help_desk' } },
  { formTypes: ['policy'], page: { key: 'policy', icon: 'faScroll', label: 'policy' } },
  { formTypes: ['task'], page: { key: 'tasks', icon: 'faCheckSquare', label: 'tasks' } },
  {
    formTypes: ['training'],
    page: { key: 'training', icon: 'faGraduationCap', label: 'training' },
  },
];

/** A room's `typeSpecificProps` for this member. */
export function roomDetails({ store, member }: Context, room: Room) {
  const folders = foldersOf(store, room);
  const types = new Set(folders.map(({ formId }) => store.forms.get(formId)?.type));
  const views = viewsFor(types);
  const dashboards = pagesOf(types, room, member);
  const { postList, dashboard, mobileView } = room.defaults;
  return {
    roomDetails: room.description,
    roomSettings: room.options,
    settings: settingsOf(room, member),
    options: [
      { value: ALL_POSTS, label: 'room_all_posts', translate: true },
      ...views.map(({ value, label }) => ({ value, label, translate: true })),
      { value: 'folders', label: 'folders', translate: true, isGroupLabel: true },
      ...folders.map(({ id, name }) => ({ value: String(id), label: name, suboption: true })),
    ],
    defaultValue: views.find(({ chosenAs }) => chosenAs === postList)?.value ?? ALL_POSTS,
    dashboards,
    selectedDashboard: dashboards.some(({ key }) => key === dashboard) ? dashboard : 'details',
    mobileView,
    roomActions: actionsOf(store, room, member),
    postCreationInfo: {
      canRoomNotify: true,
      isRequestRoom: room.options.requestRoom,
      membersSubscribedToRoom: room.subscriberIds.size,
      visibility: room.isPrivate ? 'private' : 'public',
    },
  };
}

export const foldersOf = (store: Store, { id }: Room) =>
  store.folders.filter(({ roomId }) => roomId === id);

/** A folder's `typeSpecificProps`. Its addresses are for those who may post in the room. */
export function folderDetails({ store, member }: Context, { id, roomId, inboundEmail }: Folder) {
  const room = store.rooms.get(roomId);
  if (!room || isChat(room) || !mayPostIn(room, member)) return {};
  return { email: `folder-${id}@post.example.org`, inboundEmail };
}

function pagesOf(types: Set<string | undefined>, room: Room, member: Member) {
  return [
    { key: 'details', icon: 'faInfoCircle', label: 'details' },
    ...PAGES.filter(({ formTypes }) => formTypes.some((type) => types.has(type))).map(
      ({ page }) => page,
    ),
    ...(administersRoom(room, member)
      ? [{ key: 'analytics', icon: 'faTachometerAltFast', label: 'analytics' }]
      : []),
  ].map((page) => ({
    ...page,
    href: `/rooms/${room.id}/details?page=${page.key}`,
    ...(page.key === 'helpdesk' && {
      customSettings: { customHelpDeskDashboardFields: room.helpDeskFields },
    }),
  }));
}

/** Clients also derive the member's permissions from the first two keys. */
function settingsOf(room: Room, member: Member) {
  const { onlyOwnersPost, prohibitComments, wiki, autoArchive } = room.options;
  const mayPost = !onlyOwnersPost || administersRoom(room, member);
  const rights = (posts: boolean) =>
    [posts && 'posting', !prohibitComments && 'commenting'].filter(Boolean).join('_');
  const labels: Record<string, string> = {
    posting_commenting: 'room_members_post_comment',
    posting: 'room_members_post',
    commenting: 'room_members_comment',
    '': 'room_members_read',
  };
  return [
    // The key holds this member's rights, while the label describes an ordinary member's.
    {
      key: rights(mayPost) || 'reading',
      icon: 'faComment',
      label: labels[rights(!onlyOwnersPost)],
    },
    ...(wiki ? [{ key: 'wiki', icon: 'faPencil', label: 'room_wiki' }] : []),
    room.isPrivate
      ? { key: 'private', icon: 'faLock', label: 'room_private' }
      : { key: 'public', icon: 'faGlobe', label: 'room_public' },
    { key: 'members', icon: 'faUsers', label: 'smart_members', count: room.memberIds.size },
    ...(autoArchive.isActive
      ? [
          {
            key: 'autoArchive',
            icon: 'faArchive',
            label: 'room_auto_archive',
            count: autoArchive.daysAfter,
          },
        ]
      : []),
  ];
}

/** What this member may do with the room. */
function actionsOf(store: Store, room: Room, member: Member) {
  const belongs = isRoomMember(room, member);
  const administers = administersRoom(room, member);
  const { doNotAllowLeaving, doNotHideFromHomefeed } = room.options;
  const mayLeave = !doNotAllowLeaving && !grantingGroup(store, room, member, 'member');
  const feedLabel = showsInHomefeed(room, member) ? 'home_feed_hide' : 'home_feed_show';
  const actions: [id: string, icon: string, offered: boolean, href?: string][] = [
    ['join_room', 'faSignIn', !belongs && mayJoinRoom(room, member)],
    ['hide_show_feed', 'faEye', belongs && !doNotHideFromHomefeed],
    ['room_settings', 'faCog', administers],
    ['copy_room_settings', 'faCopy', administers],
    ['archived_posts', 'faArchive', true, `/rooms/${room.id}/archived`],
    ['leave_room', 'faSignOut', belongs && mayLeave],
    ['delete_room', 'faTrash', administers],
  ];
  return actions
    .filter(([, , offered]) => offered)
    .map(([id, icon, , href]) => ({
      id,
      icon,
      href,
      label: id === 'hide_show_feed' ? feedLabel : id,
    }));
}
