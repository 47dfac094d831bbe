import { useApolloClient } from '@apollo/client/react';
import type { NotificationChannel, NotificationSettingName } from 'app/types/generated/schemaEnums';
import { setting } from 'app/vantor/client/queueLink';
import type { GetUserNotificationSettingsQuery } from 'app/vantor/gql/generated/operations';
import { SET_USER_NOTIFICATION_SETTING } from 'app/vantor/gql/src/users/mutation/setUserNotificationSetting';
import { GET_USER_NOTIFICATIONS_SETTING } from 'app/vantor/gql/src/users/query/getUserNotificationsSetting';
import { useAction } from 'app/vantor/hooks/shared/useAction';

interface Switch {
  settingType: NotificationChannel;
  active: boolean;
}

type Settings = GetUserNotificationSettingsQuery['getUserNotificationSettings'];

/** The two master toggles aren't in `detailSettings`, so they don't update optimistically. */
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

/** Turns one kind of notification on or off. Optimistic, rolled back on failure. */
export function useSetUserNotificationSetting({
  userId,
  settingName,
}: {
  userId: number;
  settingName: NotificationSettingName;
}) {
  const { cache } = useApolloClient();
  const [setUserNotificationSetting, state] = useAction(
    SET_USER_NOTIFICATION_SETTING,
    (change: Switch) => {
      // Include optimistic data, so that this update doesn't revert another pending toggle.
      const known = cache.readQuery({
        query: GET_USER_NOTIFICATIONS_SETTING,
        variables: { userId },
        optimistic: true,
      });
      return {
        variables: { input: { userId, settingName, ...change } },
        // Each response holds every toggle, so a late one would undo a newer change.
        context: setting(`notificationSettings:${userId}`),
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
    },
  );
  return { setUserNotificationSetting, ...state };
}
