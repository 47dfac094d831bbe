import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SetUserNotificationSettingMutation,
  SetUserNotificationSettingMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Switches one kind of notification on or off. */
export const SET_USER_NOTIFICATION_SETTING: TypedDocumentNode<
  SetUserNotificationSettingMutation,
  SetUserNotificationSettingMutationVariables
> = gql`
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
`;
