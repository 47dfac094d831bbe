import { graphql } from 'app/vantor/gql/graphql';

/** How a member wants to be notified. */
export const GET_USER_NOTIFICATIONS_SETTING = graphql(`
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
`);
