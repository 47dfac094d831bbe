import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  NotifyUserSubscription,
  NotifyUserSubscriptionVariables,
} from 'app/vantor/gql/generated/operations';

/** Real-time notifications for the member. */
export const NOTIFY_USER: TypedDocumentNode<
  NotifyUserSubscription,
  NotifyUserSubscriptionVariables
> = gql`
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
`;
