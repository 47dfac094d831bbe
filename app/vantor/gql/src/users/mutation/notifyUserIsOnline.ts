import { graphql } from 'app/vantor/gql/graphql';

/** Broadcasts that a member is online. */
export const NOTIFY_USER_IS_ONLINE = graphql(`
  mutation NotifyUserIsOnline($appId: Int!, $userId: Int!) {
    notifyUserIsOnline(appId: $appId, userId: $userId) {
      appId
      userId
      timestamp
      type
    }
  }
`);
