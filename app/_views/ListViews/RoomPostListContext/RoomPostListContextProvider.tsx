import { HiddenHeading } from 'app/_components/HiddenHeading';
import { LoadFailure } from 'app/_components/LoadFailure';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { history, useHistory } from 'app/_helpers/history';
import { useLocationSearchParams } from 'app/_helpers/hooks/useLocationSearchParams';
import { useUpdateSearchParams } from 'app/_helpers/hooks/useUpdateSearchParams';
import { leaveFreely } from 'app/_helpers/unsavedWork/unsavedWork';
import { Translate, useTranslate } from 'app/_translate';
import { routes } from 'app/navigation/routes';
import { Redirect } from 'app/navigation/routing/Redirect';
import { useMembershipSync } from 'app/vantor/hooks/rooms/query/useMembershipSync';
import { useOwnershipSync } from 'app/vantor/hooks/rooms/query/useOwnershipSync';
import { useLiveRoom } from 'app/vantor/hooks/rooms/query/useRefreshRoom';
import { useRevalidatedRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { isRecordRefused } from 'app/vantor/hooks/shared/isServerRejection';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { styled } from 'lib/styling';
import { type ReactNode, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { RoomPostListContext, roomFields } from './RoomPostListContext';
import {
  ALL_FOLDERS,
  dashboardPageOf,
  type FilteredUrl,
  followUrl,
  NO_FILTERS,
  queryText,
  type RoomFilters,
  selectedTabOf,
} from './roomUrl';
import { useRoomIdFromParams } from './useRoomIdFromParams';

/** The posts tab's filters. They follow the URL's query, and each change is written to it. */
function useRoomFilters({ roomId, query, defaultFolder }: FilteredUrl) {
  const [filters, setFilters] = useState(NO_FILTERS);
  const { update, clear } = useUpdateSearchParams();

  // Applied during render: an effect would first request the list with the previous filters.
  const [applied, setApplied] = useState<FilteredUrl>();
  if (
    applied?.roomId !== roomId ||
    applied.query !== query ||
    applied.defaultFolder !== defaultFolder
  ) {
    const url = { roomId, query, defaultFolder };
    setApplied(url);
    setFilters(followUrl(filters, applied, url));
  }

  return useMemo(() => {
    const change = (changes: Partial<RoomFilters>) =>
      setFilters((current) => ({ ...current, ...changes }));
    return {
      ...filters,
      onSearchValueChange(searchValue: string, isLate: boolean) {
        update({ key: 'q', value: searchValue, isLate });
        change({ searchValue });
      },
      onShowUnreadChange(showUnread: boolean) {
        update({ key: 'unread', value: showUnread ? '1' : '' });
        change({ showUnread });
      },
      onFolderValueChange(folderValue: string) {
        clear();
        update({ key: 'q', value: filters.searchValue });
        update({ key: 'folder', value: folderValue });
        change({ folderValue });
      },
    };
  }, [filters, update, clear]);
}

/**
 * Loads the room in the URL for both panes. Redirects if it is a chat, or if the server refuses it;
 * any other failure keeps the URL and offers a retry.
 */
export function RoomPostListContextProvider({ children }: { children: ReactNode }) {
  const roomId = useRoomIdFromParams();
  const id = parseId(roomId);
  const { data: room, error, refetch } = useRevalidatedRoom({ roomId: id });
  const isMember = useMembershipSync(room) ?? room.isMember ?? true;
  useOwnershipSync(room);
  const refusal = useLiveRoom(room);
  const { pathname } = useHistory().location;
  const { search, searchString } = useLocationSearchParams();
  const filters = useRoomFilters({
    roomId,
    query: search,
    defaultFolder: room.typeSpecificProps?.defaultValue || ALL_FOLDERS,
  });
  const notFound = useTranslate({ id: 'room_not_found' });
  const isRefused = isRecordRefused(error);
  const gone = useTranslate({ id: 'err_removed' });
  useLeaveWith(id ? (isRefused || refusal ? gone : undefined) : notFound);

  const fields = useMemo(() => roomFields(room), [room]);
  const value = useMemo(() => {
    const typeOverride = queryText(search.type);
    return {
      ...fields,
      ...filters,
      roomId,
      isMember,
      renderComponent: room.id === id,
      selectedTab: selectedTabOf(pathname),
      showUnreadToggle: !filters.searchValue && filters.folderValue === ALL_FOLDERS,
      dashboardPage: dashboardPageOf(search, room.typeSpecificProps ?? {}),
      typeOverride,
      extraParams: typeOverride && searchString,
    };
  }, [fields, filters, roomId, isMember, id, room, pathname, search, searchString]);

  if (room.type === 'chat' || room.type === 'directMessage')
    return <Redirect to={`/rooms/${roomId}/chat`} />;
  // With the room on screen, a refetch that merely failed costs none of the unsaved edits there.
  if (error && !isRefused && !room.id) return <RoomFailure error={error} onRetry={refetch} />;
  return <RoomPostListContext value={value}>{children}</RoomPostListContext>;
}

const RoomFailure = (failure: { error: Error; onRetry: () => unknown }) => (
  <Failure>
    <HiddenHeading>
      <Translate id="room" />
    </HiddenHeading>
    <LoadFailure labelId="room_not_loaded" {...failure} />
  </Failure>
);

const Failure = styled.div`
  max-width: 30rem;
  margin: 0 auto;
  padding: 1rem 0.5rem;
`;

/** Shows the message in an error toast and replaces the URL with the home page. */
function useLeaveWith(message: string | undefined) {
  const { enqueueError } = useErrorSnackbar();
  const leave = useEffectEvent((text: string) => {
    enqueueError(text);
    // There is nothing left to save the edits to.
    void leaveFreely(() => history.replace(routes.home));
  });
  useEffect(() => {
    if (message !== undefined) leave(message);
  }, [message]);
}
