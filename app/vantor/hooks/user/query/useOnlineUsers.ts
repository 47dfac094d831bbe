import { GET_ONLINE_USERS } from 'app/vantor/gql/src/users/query/getOnlineUsers';
import { useQuery } from 'app/vantor/polyfill/useQuery';

const nobody: { id: number }[] = [];

/** `OnlinePresenceContext` asks again itself. */
const context = { refetchOnReconnect: false };

/** The members who were online when the app started; empty until loaded. */
export function useOnlineUsers() {
  const { loading, error, data } = useQuery(GET_ONLINE_USERS, { context });
  return { loading, error, data: data?.getOnlineUsers ?? nobody };
}
