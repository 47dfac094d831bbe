import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { history, useHistory } from 'app/_helpers/history';
import { useLocationSearchParams } from 'app/_helpers/hooks/useLocationSearchParams';
import { leaveFreely } from 'app/_helpers/unsavedWork/unsavedWork';
import { useTranslate } from 'app/_translate';
import { routes } from 'app/navigation/routes';
import { Redirect } from 'app/navigation/routing/Redirect';
import { useOwnershipSync } from 'app/vantor/hooks/rooms/query/useOwnershipSync';
import { useLiveRoom } from 'app/vantor/hooks/rooms/query/useRefreshRoom';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { isRecordRefused } from 'app/vantor/hooks/shared/isServerRejection';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { type ReactNode, useEffect, useEffectEvent, useMemo } from 'react';
import { RoomPostListContext, roomFields } from './RoomPostListContext';
import { ALL_FOLDERS, dashboardPageOf, queryText, selectedTabOf } from './roomUrl';
import { useRoomFilters } from './useRoomFilters';
import { useRoomIdFromParams } from './useRoomIdFromParams';

/** Loads the room in the URL for both panes. Redirects if it is a chat or can't be loaded. */
export function RoomPostListContextProvider({ children }: { children: ReactNode }) {
  const roomId = useRoomIdFromParams();
  const id = parseId(roomId);
  const { data: room, error } = useRoom({ roomId: id });
  useOwnershipSync(room);
  const refusal = useLiveRoom(room);
  const { pathname } = useHistory().location;
  const { search, searchString } = useLocationSearchParams();
  const filters = useRoomFilters(search, room.typeSpecificProps?.defaultValue || ALL_FOLDERS);
  const notFound = useTranslate({ id: 'room_not_found' });
  // A refetch that merely failed keeps the room on screen, and with it any unsaved edits.
  const fatalError = !room.id || isRecordRefused(error) ? error : refusal;
  useLeaveWith(id ? fatalError?.message : notFound);

  const fields = useMemo(() => roomFields(room), [room]);
  const value = useMemo(() => {
    const typeOverride = queryText(search.type);
    return {
      ...fields,
      ...filters,
      roomId,
      renderComponent: room.id === id,
      selectedTab: selectedTabOf(pathname),
      showUnreadToggle: !filters.searchValue && filters.folderValue === ALL_FOLDERS,
      dashboardPage: dashboardPageOf(search, room.typeSpecificProps ?? {}),
      typeOverride,
      extraParams: typeOverride && searchString,
    };
  }, [fields, filters, roomId, id, room, pathname, search, searchString]);

  if (room.type === 'chat' || room.type === 'directMessage')
    return <Redirect to={`/rooms/${roomId}/chat`} />;
  return <RoomPostListContext value={value}>{children}</RoomPostListContext>;
}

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
