import { useApolloClient } from '@apollo/client/react';
import { useInterval } from 'app/_helpers/hooks/useInterval';
import { onReconnection } from 'app/vantor/client/reconnections';
import { GET_ONLINE_USERS } from 'app/vantor/gql/src/users/query/getOnlineUsers';
import { USER_ONLINE_NOTIFICATION } from 'app/vantor/gql/src/users/subscription/userOnlineNotification';
import { fetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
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
import { applyPresenceEvent, type CheckIn, listedAsOnline, withoutStale } from './checkIns';

const CHECK_INTERVAL = 60_000;
const MS = 1000;

interface OnlinePresence {
  onlineUsersIds: readonly number[];
  /** Subscribes to a member's presence. Repeated calls do nothing. */
  registerUser: (userId: number) => void;
  currentUser?: { id: number };
}

const OnlinePresenceContext = createContext<OnlinePresence | null>(null);

const haveSameMembers = (some: readonly number[], others: readonly number[]) =>
  some.length === others.length && some.every((id) => others.includes(id));

interface OnlinePresenceContextProviderProps {
  children: ReactNode;
  /** `removeIdle` drops members who stopped checking in without sending a check-out. */
  options?: { removeIdle?: boolean };
}

/** Tracks who is online, with one subscription per member whose presence is displayed. */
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
  const listedAt = useRef(Number.POSITIVE_INFINITY);

  const storeCheckIns = useCallback((next: readonly CheckIn[]) => {
    checkIns.current = next;
    const ids = next.map(({ userId }) => userId);
    // Everyone checks in once a minute; re-render only when someone comes online or leaves.
    setOnlineUsersIds((known) => (haveSameMembers(known, ids) ? known : ids));
  }, []);

  const applyOnlineList = useCallback(
    (members: readonly { id: number }[]) => {
      listedAt.current = Date.now();
      storeCheckIns(members.map(listedAsOnline));
    },
    [storeCheckIns],
  );
  useEffect(() => applyOnlineList(onlineUsers), [onlineUsers, applyOnlineList]);

  // Apply the response directly: an unchanged list triggers no cache update, but must still
  // override the presence events received since the last one.
  const refreshOnlineList = useCallback(() => {
    listedAt.current = Date.now();
    fetchLatest(client, GET_ONLINE_USERS, {})
      .then((data) => data && applyOnlineList(data.getOnlineUsers))
      .catch(() => {});
  }, [client, applyOnlineList]);
  useEffect(() => onReconnection(refreshOnlineList), [refreshOnlineList]);

  const registerUser = useCallback(
    (userId: number) => {
      if (registered.current.has(userId)) return;
      registered.current.add(userId);
      client
        .subscribe({ query: USER_ONLINE_NOTIFICATION, variables: { appId, userId } })
        .subscribe(({ data, error }) => {
          if (error) console.log('OnlinePresenceContext registerUser error', error);
          if (data)
            storeCheckIns(applyPresenceEvent(checkIns.current, data.userOnlineNotification));
        });
      // Nothing told us if this member left between the last list and this subscription.
      if (Date.now() - listedAt.current > CHECK_INTERVAL) refreshOnlineList();
    },
    [client, appId, storeCheckIns, refreshOnlineList],
  );

  useInterval(
    () => {
      const fresh = withoutStale(checkIns.current, Date.now() / MS);
      if (fresh.length < checkIns.current.length) storeCheckIns(fresh);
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

/** Whether a member is online; call `register` to subscribe. The current member always is. */
export function useOnlinePresence(userId: number) {
  const { onlineUsersIds, registerUser, currentUser } = useOnlinePresenceContext();
  const register = useCallback(() => registerUser(userId), [registerUser, userId]);
  return { register, isOnline: userId === currentUser?.id || onlineUsersIds.includes(userId) };
}
