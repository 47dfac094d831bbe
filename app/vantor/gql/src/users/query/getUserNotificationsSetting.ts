import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetUserNotificationSettingsQuery,
  GetUserNotificationSettingsQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** How a member wants to be notified. */
export const GET_USER_NOTIFICATIONS_SETTING: TypedDocumentNode<
  GetUserNotificationSettingsQuery,
  GetUserNotificationSettingsQueryVariables
> = gql`
  query GetUserNotificationSettings($userId: Int!) {
    getUserNotificationSettings(userId: $userId) {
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
