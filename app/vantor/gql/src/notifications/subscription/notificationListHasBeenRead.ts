import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  NotificationListHasBeenReadSubscription,
  NotificationListHasBeenReadSubscriptionVariables,
} from 'app/vantor/gql/generated/operations';

/** Emits when the member reads inbox entries, on any device. */
export const NOTIFICATION_LIST_HAS_BEEN_READ: TypedDocumentNode<
  NotificationListHasBeenReadSubscription,
  NotificationListHasBeenReadSubscriptionVariables
> = gql`
  subscription NotificationListHasBeenRead($appId: Int!, $userId: Int!, $action: NotificationUpdateCountAction) {
    notificationListHasBeenRead(appId: $appId, userId: $userId, action: $action) {
      appId
      userId
      action
    }
  }
`;
