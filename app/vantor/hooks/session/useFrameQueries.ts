import { useApolloClient } from '@apollo/client/react';
import { GET_MY_MENU } from 'app/vantor/gql/src/menu/query/getMyMenu';
import { GET_ALL_MY_UNREAD_NOTIFICATIONS } from 'app/vantor/gql/src/notifications/query/getAllMyUnreadNotifications';
import { GET_PLUGINS } from 'app/vantor/gql/src/plugins/query/getPlugins';
import { GET_SHOW_HIDE_SETTINGS } from 'app/vantor/gql/src/settings/query/getShowHideSettings';
import { GET_ONLINE_USERS } from 'app/vantor/gql/src/users/query/getOnlineUsers';
import { GET_USER_CLIENT_SETTING } from 'app/vantor/gql/src/users/query/getUserClientSetting';
import { useEffect } from 'react';

/** The queries behind the signed-in app shell. */
const frameQueries = [
  GET_SHOW_HIDE_SETTINGS,
  GET_MY_MENU,
  GET_PLUGINS,
  GET_ALL_MY_UNREAD_NOTIFICATIONS,
  GET_ONLINE_USERS,
  GET_USER_CLIENT_SETTING,
];

/**
 * Prefetches the app shell's queries in parallel with the member's own record, avoiding a
 * waterfall.
 */
export function useFrameQueries() {
  const client = useApolloClient();
  useEffect(() => {
    // Errors are ignored here: the components that use these queries handle them.
    for (const query of frameQueries) client.query({ query }).catch(() => {});
  }, [client]);
}
