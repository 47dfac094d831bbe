import { useApolloClient } from '@apollo/client/react';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { GET_ALL_MY_UNREAD_NOTIFICATIONS } from 'app/vantor/gql/src/notifications/query/getAllMyUnreadNotifications';
import { GET_COUNT_FOR_ROOM } from 'app/vantor/gql/src/notifications/query/getCountForRoom';
import { UNREAD_POST_COUNT_UPDATE } from 'app/vantor/gql/src/notifications/subscription/unreadPostCountUpdate';
import { GET_USER } from 'app/vantor/gql/src/users/query/getUser';
import { refreshQuery } from 'app/vantor/hooks/shared/refreshQuery';
import { roomLinkId } from 'app/vantor/hooks/shared/roomLinkId';
import { useCatchUp } from 'app/vantor/hooks/shared/useCatchUp';
import { fetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useLiveEvents } from 'app/vantor/hooks/shared/useLiveEvents';
import { useLiveRefetch } from 'app/vantor/hooks/shared/useLiveRefetch';
import { useLiveTarget } from 'app/vantor/hooks/shared/useLiveTarget';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { type ReactNode, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useAllMyUnreadNotifications } from '../query/useAllMyUnreadNotifications';
import { NotificationsContext } from './NotificationsContext';
import { announceRoomEvent } from './roomChanges';
import { mergeCounts, type UnreadCounts } from './unreadCounts';

interface RoomEvent {
  action: string;
  roomId: number;
}

/** Change which rooms are in the home feed. The cause may be an administrator. */
const HOME_FEED_ACTIONS = ['joined', 'left', 'homefeed', 'deleted'];

/**
 * Provides the unread counts. Fetches all of them on mount and on window focus, and updates single
 * rooms on live events. Those updates are written into the cached result of the full query.
 */
export function UnreadNotificationsContextProvider({ children }: { children: ReactNode }) {
  const client = useApolloClient();
  const { data: user } = useUser();
  const { data: fetchedCounts, loading, refetch } = useAllMyUnreadNotifications();
  const homefeedRoomIds = useLatest(user?.homefeedRoomIds);

  // Keep the previous counts when the response is empty or missing.
  const [unreadCounts, setUnreadCounts] = useState(fetchedCounts);
  if (fetchedCounts !== unreadCounts && Object.keys(fetchedCounts).length)
    setUnreadCounts(fetchedCounts);
  const currentCounts = useLatest(unreadCounts);

  async function countRoom(variables: RoomEvent) {
    const data = await fetchLatest(client, GET_COUNT_FOR_ROOM, variables);
    const update = data?.getCountForRoom as UnreadCounts;
    const key = roomLinkId(variables.roomId);
    announceRoomEvent(variables.roomId, (update[key] ?? 0) - (currentCounts.current[key] ?? 0));
    client.cache.updateQuery({ query: GET_ALL_MY_UNREAD_NOTIFICATIONS }, (cached) => {
      const latest = cached?.getAllMyUnreadNotifications as UnreadCounts | undefined;
      const counts = { ...currentCounts.current, ...latest };
      return { getAllMyUnreadNotifications: mergeCounts(counts, update, homefeedRoomIds.current) };
    });
  }

  const pendingRooms = useRef(new Map<string, RoomEvent>());
  const isReloadPending = useRef(false);
  /** One request at a time, so that an older count never overwrites a newer one. */
  async function updateCounts() {
    const rooms = [...pendingRooms.current.values()];
    pendingRooms.current.clear();
    // Without a room, the cause is a reconnect.
    let shouldReload = isReloadPending.current || !rooms.length;
    isReloadPending.current = false;
    if (rooms.some(({ action }) => HOME_FEED_ACTIONS.includes(action)))
      await refreshQuery(client, GET_USER);
    for (const room of rooms) {
      await countRoom(room).catch(() => {
        shouldReload = true;
      });
    }
    // If that fails too, the next event or window focus corrects the counts.
    if (shouldReload) await refetch();
  }
  const markStale = useLiveRefetch(updateCounts, { isPaused: loading });

  const reload = useCallback(() => {
    isReloadPending.current = true;
    markStale();
  }, [markStale]);
  useCatchUp(reload);
  useEffect(() => {
    window.addEventListener('focus', reload);
    return () => window.removeEventListener('focus', reload);
  }, [reload]);
  useLiveEvents(UNREAD_POST_COUNT_UPDATE, {
    variables: useLiveTarget(),
    onEvent: ({ unreadPostCountUpdate: { action, roomId } }) => {
      pendingRooms.current.set(`${action}:${roomId}`, { action, roomId });
      markStale();
    },
  });

  const value = useMemo(() => ({ unreadCounts }), [unreadCounts]);
  return <NotificationsContext value={value}>{children}</NotificationsContext>;
}
