import { graphql } from 'app/vantor/gql/graphql';

/** Switches one kind of notification on or off. */
export const SET_USER_NOTIFICATION_SETTING = graphql(`
  mutation SetUserNotificationSetting($input: UserNotificationSettingInput!) {
    setUserNotificationSetting(input: $input) {
      id
      globalEmail
      globalPush
      detailSettings {
        name
        email
        push
      }
      chatInactiveTimeMinutes
    }
  }
`);
