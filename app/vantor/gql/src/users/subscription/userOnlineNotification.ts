import { graphql } from 'app/vantor/gql/graphql';

/** Emits when a member comes online or goes offline. */
export const USER_ONLINE_NOTIFICATION = graphql(`
  subscription UserOnlineNotification($appId: Int!, $userId: Int!) {
    userOnlineNotification(appId: $appId, userId: $userId) {
      appId
      userId
      type
      timestamp
    }
  }
`);
