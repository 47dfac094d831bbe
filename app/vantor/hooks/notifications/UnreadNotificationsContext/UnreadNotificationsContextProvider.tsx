import { useApolloClient } from '@apollo/client/react';
import { GET_COUNT_FOR_ROOM } from 'app/vantor/gql/src/notifications/query/getCountForRoom';
import { UNREAD_POST_COUNT_UPDATE } from 'app/vantor/gql/src/notifications/subscription/unreadPostCountUpdate';
import { useLiveEvents } from 'app/vantor/hooks/shared/useLiveEvents';
import { useLiveTarget } from 'app/vantor/hooks/shared/useLiveTarget';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';
import { useThrottleNotifications } from '../helpers/useThrottleNotifications';
import { useAllMyUnreadNotifications } from '../query/useAllMyUnreadNotifications';
import { NotificationsContext } from './NotificationsContext';
import { type UnreadCounts, withNews } from './unreadCounts';

const ROOM_DELAY = 1000;

/** Keeps the unread counts: whole from the server at first and on each return to the window, then room by room. */
export function UnreadNotificationsContextProvider({ children }: { children: ReactNode }) {
  const client = useApolloClient();
  const { data: user } = useUser();
  const { data: loaded, refetch } = useAllMyUnreadNotifications();
  const { throttleNotifications } = useThrottleNotifications(ROOM_DELAY);
  const [unreadCounts, setUnreadCounts] = useState<UnreadCounts>({});

  const replace = useCallback((counts: UnreadCounts) => {
    if (Object.keys(counts).length) setUnreadCounts(counts);
  }, []);
  useEffect(() => replace(loaded), [replace, loaded]);
  useEffect(() => {
    // To the query an answer like the last one is no news, yet rooms may have been counted since.
    const reload = () => void refetch().then(replace, () => {});
    window.addEventListener('focus', reload);
    return () => window.removeEventListener('focus', reload);
  }, [refetch, replace]);

  async function countRoom(variables: { action: string; roomId: number }) {
    const { data } = await client.query({
      query: GET_COUNT_FOR_ROOM,
      variables,
      fetchPolicy: 'network-only',
    });
    const news = data?.getCountForRoom as UnreadCounts;
    setUnreadCounts((counts) => withNews(counts, news, user?.homefeedRoomIds));
  }
  useLiveEvents(UNREAD_POST_COUNT_UPDATE, {
    variables: useLiveTarget(),
    onEvent: ({ unreadPostCountUpdate: { action, roomId } }) => {
      // A count that fails is made up for by the next event or the next return to the window.
      if (throttleNotifications({ action, id: roomId }))
        countRoom({ action, roomId }).catch(() => {});
    },
  });

  const value = useMemo(() => ({ unreadCounts }), [unreadCounts]);
  return <NotificationsContext value={value}>{children}</NotificationsContext>;
}
