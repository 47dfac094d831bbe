import { useApolloClient } from '@apollo/client/react';
import { onReconnection } from 'app/vantor/client/reconnections';
import { GET_MY_MENU } from 'app/vantor/gql/src/menu/query/getMyMenu';
import { GET_ALL_MY_UNREAD_NOTIFICATIONS } from 'app/vantor/gql/src/notifications/query/getAllMyUnreadNotifications';
import { GET_PLUGINS } from 'app/vantor/gql/src/plugins/query/getPlugins';
import { GET_SHOW_HIDE_SETTINGS } from 'app/vantor/gql/src/settings/query/getShowHideSettings';
import { GET_ONLINE_USERS } from 'app/vantor/gql/src/users/query/getOnlineUsers';
import { GET_USER_CLIENT_SETTING } from 'app/vantor/gql/src/users/query/getUserClientSetting';
import { useEffect } from 'react';

/** What the signed-in frame shows around every screen. */
const frameQueries = [
  GET_SHOW_HIDE_SETTINGS,
  GET_MY_MENU,
  GET_PLUGINS,
  GET_ALL_MY_UNREAD_NOTIFICATIONS,
  GET_ONLINE_USERS,
  GET_USER_CLIENT_SETTING,
];

/**
 * Asks for what the frame shows beside the member's own record, not after it, and asks again after the
 * live connection was cut.
 */
export function useFrameQueries() {
  const client = useApolloClient();
  useEffect(() => {
    // Whoever shows an answer asks for it, too, and deals with a failure.
    for (const query of frameQueries) client.query({ query }).catch(() => {});
    return onReconnection(() => {
      client.refetchQueries({ include: frameQueries }).catch(() => {});
    });
  }, [client]);
}
