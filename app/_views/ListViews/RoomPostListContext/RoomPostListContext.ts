import type { Room } from 'app/vantor/hooks/rooms/query/Room';
import { createContext, type Dispatch, type RefObject, use } from 'react';
import {
  DEFAULT_INITIAL_STATE,
  type RoomPostListAction,
  type RoomPostListState,
} from './roomPostListReducer';
import { DEFAULT_DASHBOARD_PAGE } from './roomUrl';

/** The fields of a room that the room screen reads, with defaults until it has loaded. */
export function roomFields({ typeSpecificProps: props, ...room }: Partial<Room>) {
  return {
    folderOptions: props?.options ?? [],
    folders: room.folders ?? [],
    admins: room.admins ?? [],
    settings: props?.settings ?? [],
    options: props?.roomActions ?? [],
    pages: props?.dashboards ?? [],
    membersLength: room.members?.length ?? 0,
    visibility: room.isPrivate ? ('private' as const) : ('public' as const),
    roomName: room.name ?? '',
    subscribed: room.isSubscribed ?? false,
    roomBanner: room.bannerIconUrl ?? '',
    roomDetails: props?.roomDetails ?? '',
  };
}

export interface RoomPostListContextValue extends RoomPostListState, ReturnType<typeof roomFields> {
  roomId: string;
  /** Whether the room in the URL has loaded. */
  renderComponent: boolean;
  loading: boolean;
  /** 0 posts, 1 members, 2 settings. */
  selectedTab: number;
  showUnreadToggle: boolean;
  /** The key of the dashboard page to show. */
  dashboardPage: string;
  /** A list type set by the URL; the server then gets the whole query as `extraParams`. */
  typeOverride: string;
  extraParams: string;
  /** The filter input of the posts tab. */
  searchValueRef?: RefObject<HTMLInputElement | null>;
  dispatch: Dispatch<RoomPostListAction>;
  onSearchValueChange: (searchValue: string) => void;
  onShowUnreadChange: (showUnread: boolean) => void;
  onFolderValueChange: (folderValue: string) => void;
  onRemoveSearchValue: () => void;
}

const ignore = () => {};

const DEFAULT_CONTEXT_VALUES: RoomPostListContextValue = {
  ...roomFields({}),
  ...DEFAULT_INITIAL_STATE,
  roomId: '',
  renderComponent: false,
  loading: false,
  selectedTab: 0,
  showUnreadToggle: true,
  dashboardPage: DEFAULT_DASHBOARD_PAGE,
  typeOverride: '',
  extraParams: '',
  dispatch: () =>
    console.warn('You need to enclose your Component with RoomPostListContextProvider'),
  onSearchValueChange: ignore,
  onShowUnreadChange: ignore,
  onFolderValueChange: ignore,
  onRemoveSearchValue: ignore,
};

export const RoomPostListContext = createContext(DEFAULT_CONTEXT_VALUES);

/** The room on screen, its list filters and its dashboard page. */
export const useRoomPostListContext = () => use(RoomPostListContext);
