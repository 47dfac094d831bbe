import { useApolloClient } from '@apollo/client/react';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { GET_ALL_MY_UNREAD_NOTIFICATIONS } from 'app/vantor/gql/src/notifications/query/getAllMyUnreadNotifications';
import { GET_COUNT_FOR_ROOM } from 'app/vantor/gql/src/notifications/query/getCountForRoom';
import { UNREAD_POST_COUNT_UPDATE } from 'app/vantor/gql/src/notifications/subscription/unreadPostCountUpdate';
import { useLiveEvents } from 'app/vantor/hooks/shared/useLiveEvents';
import { useLiveTarget } from 'app/vantor/hooks/shared/useLiveTarget';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { useThrottleNotifications } from '../helpers/useThrottleNotifications';
import { useAllMyUnreadNotifications } from '../query/useAllMyUnreadNotifications';
import { NotificationsContext } from './NotificationsContext';
import { type UnreadCounts, withNews } from './unreadCounts';

const ROOM_DELAY = 1000;

/**
 * Keeps the unread counts: whole from the server at first and on each return to the window, then room by
 * room. They live in the cache, as the answer that the server would give now.
 */
export function UnreadNotificationsContextProvider({ children }: { children: ReactNode }) {
  const client = useApolloClient();
  const { data: user } = useUser();
  const { data: answered, refetch } = useAllMyUnreadNotifications();
  const { throttleNotifications } = useThrottleNotifications(ROOM_DELAY);
  const homefeedRoomIds = useLatest(user?.homefeedRoomIds);

  // An answer without any counts, or none at all, leaves the last ones standing.
  const [unreadCounts, setUnreadCounts] = useState(answered);
  if (answered !== unreadCounts && Object.keys(answered).length) setUnreadCounts(answered);
  const standing = useLatest(unreadCounts);

  useEffect(() => {
    const reload = () => void refetch().catch(() => {});
    window.addEventListener('focus', reload);
    return () => window.removeEventListener('focus', reload);
  }, [refetch]);

  async function countRoom(variables: { action: string; roomId: number }) {
    const { data } = await client.query({
      query: GET_COUNT_FOR_ROOM,
      variables,
      fetchPolicy: 'network-only',
    });
    const news = data?.getCountForRoom as UnreadCounts;
    client.cache.updateQuery({ query: GET_ALL_MY_UNREAD_NOTIFICATIONS }, (known) => {
      const latest = known?.getAllMyUnreadNotifications as UnreadCounts | undefined;
      const counts = { ...standing.current, ...latest };
      return { getAllMyUnreadNotifications: withNews(counts, news, homefeedRoomIds.current) };
    });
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
