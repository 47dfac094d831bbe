import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  UserOnlineNotificationSubscription,
  UserOnlineNotificationSubscriptionVariables,
} from 'app/vantor/gql/generated/operations';

/** Emits when a member comes online or goes offline. */
export const USER_ONLINE_NOTIFICATION: TypedDocumentNode<
  UserOnlineNotificationSubscription,
  UserOnlineNotificationSubscriptionVariables
> = gql`
  subscription UserOnlineNotification($appId: Int!, $userId: Int!) {
    userOnlineNotification(appId: $appId, userId: $userId) {
      appId
      userId
      type
      timestamp
    }
  }
`;
