/*
 * Reads one member's notification settings. `data` is undefined until they arrive, without a
 * fallback object as in `useUserClientSettings`.
 */
import { GET_USER_NOTIFICATIONS_SETTING } from 'app/vantor/gql/src/users/query/getUserNotificationsSetting';
import { useQuery } from 'app/vantor/polyfill/useQuery';

/** How a member wants to be notified. */
export function useUserNotificationsSettings(variables: { userId: number }) {
  const { loading, error, data } = useQuery(GET_USER_NOTIFICATIONS_SETTING, { variables });
  return { loading, error, data: data?.getUserNotificationSettings };
}
