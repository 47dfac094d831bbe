import { uuid } from 'app/_helpers/uuid';
import { inEnglish } from 'app/_translate/inEnglish';
import type { TranslateFunction } from 'app/_translate/translator';
import type { Room } from 'app/vantor/hooks/rooms/query/Room';
import { getSearchFormEntity } from './getSearchFormEntity';
import type { RoomState } from './roomState';

/** The server stores a post list under another name than the one it is sent. */
const STORED_POST_LISTS = [
  ['allUpcomingEvents', 'upcomingEvents'],
  ['openTasks', 'openTasksMine'],
  ['allOpenTickets', 'allOpen'],
  ['targeted', 'targeted'],
] as const;

const translateDefaultPostListOption = (stored?: string) =>
  STORED_POST_LISTS.find(([name]) => stored?.includes(name))?.[1] ?? 'room';

function translateDefaultDashboardOption(stored?: string) {
  if (stored?.includes('event')) return 'events';
  return stored?.toLowerCase().includes('helpdesk') ? 'helpDesk' : stored;
}

interface Options {
  room: Partial<Room>;
  /** Starts a new room from this one: its folders get local ids, so that they are created anew. */
  isCopy?: boolean;
  /** Names a copy. */
  translate?: TranslateFunction;
}

/** The working copy of a stored room. */
export function translateRoomInfoForState({
  room,
  isCopy = false,
  translate = inEnglish,
}: Options): RoomState {
  const { name = '', folders = [], typeSpecificProps: props } = room;
  return {
    icon: room.iconUrl ?? '',
    iconFile: null,
    banner: room.bannerIconUrl ?? '',
    bannerFile: null,
    svgIcon: room.svgIcon,
    name: isCopy ? translate('copy_name', { name }) : name,
    description: props?.roomDetails ?? '',
    visibility: room.isPrivate ? 'private' : 'public',
    options: props?.roomSettings,
    defaultPostListOption: translateDefaultPostListOption(props?.defaultValue),
    defaultDashboardOption: translateDefaultDashboardOption(props?.selectedDashboard),
    defaultMobileViewOption: props?.mobileView ?? 'postList',
    folders: folders.map(({ id, name, form }) => ({
      id: isCopy ? uuid() : id,
      name,
      form: getSearchFormEntity(form, form.type),
    })),
    owners: [],
    members: [],
  };
}
