import type { Room } from 'app/vantor/hooks/rooms/query/Room';
import { createContext, use } from 'react';
import { DEFAULT_DASHBOARD_PAGE, NO_FILTERS, type RoomFilters } from './roomUrl';

/** The fields of a room that the room screen reads, with defaults until it has loaded. */
export function roomFields({ typeSpecificProps: props, ...room }: Partial<Room>) {
  return {
    folderOptions: props?.options ?? [],
    roomName: room.name ?? '',
    subscribed: room.isSubscribed ?? false,
    roomBanner: room.bannerIconUrl ?? '',
    roomDetails: props?.roomDetails ?? '',
  };
}

export interface RoomPostListContextValue extends RoomFilters, ReturnType<typeof roomFields> {
  roomId: string;
  isMember: boolean;
  /** Whether the room in the URL has loaded. */
  renderComponent: boolean;
  /** 0 posts, 1 members, 2 settings. */
  selectedTab: number;
  showUnreadToggle: boolean;
  /** The key of the dashboard page to show. */
  dashboardPage: string;
  /** A list type set by the URL; the server then gets the whole query as `extraParams`. */
  typeOverride: string;
  extraParams: string;
  /** `isLate` if something was opened since it was typed. */
  onSearchValueChange: (searchValue: string, isLate: boolean) => void;
  onShowUnreadChange: (showUnread: boolean) => void;
  onFolderValueChange: (folderValue: string) => void;
}

const ignore = () => {};

const DEFAULT_CONTEXT_VALUES: RoomPostListContextValue = {
  ...roomFields({}),
  ...NO_FILTERS,
  roomId: '',
  isMember: true,
  renderComponent: false,
  selectedTab: 0,
  showUnreadToggle: true,
  dashboardPage: DEFAULT_DASHBOARD_PAGE,
  typeOverride: '',
  extraParams: '',
  onSearchValueChange: ignore,
  onShowUnreadChange: ignore,
  onFolderValueChange: ignore,
};

export const RoomPostListContext = createContext(DEFAULT_CONTEXT_VALUES);

/** The room on screen, its list filters and its dashboard page. */
export const useRoomPostListContext = () => use(RoomPostListContext);
