/** The filters of a room's posts tab. */
export interface RoomPostListState {
  searchValue: string;
  showUnread: boolean;
  folderValue: string;
}

export const ALL_FOLDERS = 'all';

export const DEFAULT_INITIAL_STATE: RoomPostListState = {
  searchValue: '',
  showUnread: false,
  folderValue: ALL_FOLDERS,
};

export const RoomPostListActionType = {
  setSearchValue: 0,
  setShowUnread: 1,
  setFolderValue: 2,
  resetState: 3,
} as const;
type Types = typeof RoomPostListActionType;

export type RoomPostListAction =
  | { type: Types['setSearchValue']; searchValue: string }
  | { type: Types['setShowUnread']; showUnread: boolean }
  | { type: Types['setFolderValue']; folderValue: string }
  | { type: Types['resetState'] };

export function roomPostListReducer(state: RoomPostListState, action: RoomPostListAction) {
  switch (action.type) {
    case RoomPostListActionType.setSearchValue:
      return { ...state, searchValue: action.searchValue };
    case RoomPostListActionType.setShowUnread:
      return { ...state, showUnread: action.showUnread };
    case RoomPostListActionType.setFolderValue:
      return { ...state, folderValue: action.folderValue };
    case RoomPostListActionType.resetState:
      return DEFAULT_INITIAL_STATE;
    default:
      throw new Error(`Unknown action: ${JSON.stringify(action satisfies never)}`);
  }
}
