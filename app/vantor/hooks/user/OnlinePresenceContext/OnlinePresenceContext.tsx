import { useApolloClient } from '@apollo/client/react';
import { useInterval } from 'app/_helpers/useInterval';
import { onReconnection } from 'app/vantor/client/reconnections';
import { GET_ONLINE_USERS } from 'app/vantor/gql/src/users/query/getOnlineUsers';
import { USER_ONLINE_NOTIFICATION } from 'app/vantor/gql/src/users/subscription/userOnlineNotification';
import { useOnlineUsers } from 'app/vantor/hooks/user/query/useOnlineUsers';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { useAppSettings } from 'lib/ui';
import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { afterSign, type CheckIn, withoutStale } from './checkIns';

const CHECK_INTERVAL = 60_000;
const MS = 1000;

interface OnlinePresence {
  onlineUsersIds: readonly number[];
  /** Follows a member from now on; asking again changes nothing. */
  registerUser: (userId: number) => void;
  currentUser?: { id: number };
}

const OnlinePresenceContext = createContext<OnlinePresence | null>(null);

const haveSameMembers = (some: readonly number[], others: readonly number[]) =>
  some.length === others.length && some.every((id) => others.includes(id));

interface OnlinePresenceContextProviderProps {
  children: ReactNode;
  /** `removeIdle` drops members who have stopped checking in without saying that they leave. */
  options?: { removeIdle?: boolean };
}

/** Knows who is online, by one subscription for each member whose presence is on some screen. */
export function OnlinePresenceContextProvider({
  children,
  options: { removeIdle = false } = {},
}: OnlinePresenceContextProviderProps) {
  const client = useApolloClient();
  const { quibp_id: appId } = useAppSettings();
  const { data: currentUser } = useUser();
  const { data: onlineUsers } = useOnlineUsers();
  const [onlineUsersIds, setOnlineUsersIds] = useState<readonly number[]>([]);
  const registered = useRef(new Set<number>());
  const checkIns = useRef<readonly CheckIn[]>([]);

  const takeList = useCallback((members: readonly { id: number }[]) => {
    const ids = members.map(({ id }) => id);
    setOnlineUsersIds(ids);
    // Whoever left while the connection was cut would else come back with the next sign of anybody.
    checkIns.current = checkIns.current.filter(({ userId }) => ids.includes(userId));
  }, []);
  useEffect(() => takeList(onlineUsers), [onlineUsers, takeList]);

  // A list that equals the last one is no news to the cache, yet it overrules the signs heard between them.
  useEffect(
    () =>
      onReconnection(() => {
        client
          .query({ query: GET_ONLINE_USERS, fetchPolicy: 'network-only' })
          .then(({ data }) => data && takeList(data.getOnlineUsers))
          .catch(() => {});
      }),
    [client, takeList],
  );

  const keep = useCallback((next: readonly CheckIn[]) => {
    checkIns.current = next;
    const ids = next.map(({ userId }) => userId);
    // Everybody checks in once a minute; the avatars draw again only when somebody comes or goes.
    setOnlineUsersIds((known) => (haveSameMembers(known, ids) ? known : ids));
  }, []);

  const registerUser = useCallback(
    (userId: number) => {
      if (registered.current.has(userId)) return;
      registered.current.add(userId);
      client
        .subscribe({ query: USER_ONLINE_NOTIFICATION, variables: { appId, userId } })
        .subscribe(({ data, error }) => {
          if (error) console.log('OnlinePresenceContext registerUser error', error);
          if (data) keep(afterSign(checkIns.current, data.userOnlineNotification));
        });
    },
    [client, appId, keep],
  );

  useInterval(
    () => {
      const fresh = withoutStale(checkIns.current, Date.now() / MS);
      if (fresh.length < checkIns.current.length) keep(fresh);
    },
    removeIdle ? CHECK_INTERVAL : null,
  );

  const value = useMemo(
    () => ({ onlineUsersIds, registerUser, currentUser }),
    [onlineUsersIds, registerUser, currentUser],
  );
  return <OnlinePresenceContext value={value}>{children}</OnlinePresenceContext>;
}

export function useOnlinePresenceContext() {
  const presence = useContext(OnlinePresenceContext);
  if (!presence) throw new Error('OnlinePresenceContextProvider is missing above this component');
  return presence;
}

/** Whether a member is online, once `register` has asked for it. Members are online to themselves. */
export function useOnlinePresence(userId: number) {
  const { onlineUsersIds, registerUser, currentUser } = useOnlinePresenceContext();
  const register = useCallback(() => registerUser(userId), [registerUser, userId]);
  return { register, isOnline: userId === currentUser?.id || onlineUsersIds.includes(userId) };
}
