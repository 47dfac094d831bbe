import { useApolloClient } from '@apollo/client/react';
import type { NotificationChannel, NotificationSettingName } from 'app/types/generated/schemaEnums';
import type { GetUserNotificationSettingsQuery } from 'app/vantor/gql/generated/operations';
import { SET_USER_NOTIFICATION_SETTING } from 'app/vantor/gql/src/users/mutation/setUserNotificationSetting';
import { GET_USER_NOTIFICATIONS_SETTING } from 'app/vantor/gql/src/users/query/getUserNotificationsSetting';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useCallback } from 'react';

interface Switch {
  settingType: NotificationChannel;
  active: boolean;
}

type Settings = GetUserNotificationSettingsQuery['getUserNotificationSettings'];

/** The two switches over all topics are not among the topics, and wait for the server. */
const withSwitch = (
  settings: Settings,
  settingName: NotificationSettingName,
  { settingType, active }: Switch,
): Settings => ({
  ...settings,
  detailSettings: settings.detailSettings.map((topic) =>
    topic.name === settingName ? { ...topic, [settingType]: active } : topic,
  ),
});

/** Switches one kind of notification on or off. The switch moves at once, and back if the server refuses. */
export function useSetUserNotificationSetting({
  userId,
  settingName,
}: {
  userId: number;
  settingName: NotificationSettingName;
}) {
  const { cache } = useApolloClient();
  const [send, state] = useAction(SET_USER_NOTIFICATION_SETTING, (change: Switch) => {
    // As on the screen: a switch that still waits for its answer must not jump back with this one.
    const known = cache.readQuery({
      query: GET_USER_NOTIFICATIONS_SETTING,
      variables: { userId },
      optimistic: true,
    });
    return {
      variables: { input: { userId, settingName, ...change } },
      optimisticResponse: known
        ? {
            setUserNotificationSetting: withSwitch(
              known.getUserNotificationSettings,
              settingName,
              change,
            ),
          }
        : undefined,
    };
  });
  const setUserNotificationSetting = useCallback((change: Switch) => void send(change), [send]);
  return { setUserNotificationSetting, ...state };
}
