import { graphql } from 'app/vantor/gql/graphql';

/** Emits when the member reads inbox entries, on any device. */
export const NOTIFICATION_LIST_HAS_BEEN_READ = graphql(`
  subscription NotificationListHasBeenRead($appId: Int!, $userId: Int!, $action: NotificationUpdateCountAction) {
    notificationListHasBeenRead(appId: $appId, userId: $userId, action: $action) {
      appId
      userId
      action
    }
  }
`);
