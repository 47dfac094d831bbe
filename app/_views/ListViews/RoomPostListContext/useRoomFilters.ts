import type { Query } from 'app/_helpers/hooks/query';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useUpdateSearchParams } from 'app/_helpers/hooks/useUpdateSearchParams';
import { useMemo, useReducer, useRef, useState } from 'react';
import {
  DEFAULT_INITIAL_STATE,
  RoomPostListActionType,
  roomPostListReducer,
} from './roomPostListReducer';
import { filterActions } from './roomUrl';

const REMOVE_SEARCH_DELAY = 800;
const { setFolderValue, setSearchValue, setShowUnread } = RoomPostListActionType;

/** The posts tab's filters. They follow the URL's query, and each change is written to it. */
export function useRoomFilters(query: Query, defaultFolder: string) {
  const [state, dispatch] = useReducer(roomPostListReducer, DEFAULT_INITIAL_STATE);
  const { update, clear } = useUpdateSearchParams();
  const searchValueRef = useRef<HTMLInputElement>(null);

  // Applied during render: an effect would first request the list with the previous filters.
  const [applied, setApplied] = useState<{ query: Query; defaultFolder: string }>();
  if (applied?.query !== query || applied.defaultFolder !== defaultFolder) {
    setApplied({ query, defaultFolder });
    for (const action of filterActions(query, defaultFolder)) dispatch(action);
  }

  const removeSearchValue = useDebounce(
    () => dispatch({ type: setSearchValue, searchValue: '' }),
    REMOVE_SEARCH_DELAY,
  );

  return useMemo(
    () => ({
      ...state,
      dispatch,
      searchValueRef,
      onSearchValueChange(searchValue: string) {
        removeSearchValue.cancel();
        update({ key: 'q', value: searchValue });
        dispatch({ type: setSearchValue, searchValue });
      },
      onShowUnreadChange(showUnread: boolean) {
        update({ key: 'unread', value: showUnread ? '1' : '' });
        dispatch({ type: setShowUnread, showUnread });
      },
      onFolderValueChange(folderValue: string) {
        clear();
        update({ key: 'q', value: state.searchValue });
        update({ key: 'folder', value: folderValue });
        dispatch({ type: setFolderValue, folderValue });
      },
      onRemoveSearchValue() {
        if (searchValueRef.current) searchValueRef.current.value = '';
        update({ key: 'q', value: '' });
        removeSearchValue();
      },
    }),
    [state, update, clear, removeSearchValue],
  );
}
