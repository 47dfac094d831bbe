import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  NotificationListHasNewPostSubscription,
  NotificationListHasNewPostSubscriptionVariables,
} from 'app/vantor/gql/generated/operations';

/** Emits when there is a new inbox entry. */
export const NOTIFICATION_LIST_HAS_NEW_POST: TypedDocumentNode<
  NotificationListHasNewPostSubscription,
  NotificationListHasNewPostSubscriptionVariables
> = gql`
  subscription NotificationListHasNewPost($appId: Int!, $userId: Int!, $action: NotificationUpdateCountAction) {
    notificationListHasNewPost(appId: $appId, userId: $userId, action: $action) {
      appId
      userId
      action
    }
  }
`;
