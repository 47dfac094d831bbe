import { graphql } from 'app/vantor/gql/graphql';

/** Real-time notifications for the member. */
export const NOTIFY_USER = graphql(`
  subscription NotifyUser($appId: Int!, $userId: Int!) {
    notifyUser(appId: $appId, userId: $userId) {
      appId
      userId
      title
      body
      iconUrl
      route
    }
  }
`);
