import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  UnreadPostCountUpdateSubscription,
  UnreadPostCountUpdateSubscriptionVariables,
} from 'app/vantor/gql/generated/operations';

/** Tells that unread counts have changed, and where. */
export const UNREAD_POST_COUNT_UPDATE: TypedDocumentNode<
  UnreadPostCountUpdateSubscription,
  UnreadPostCountUpdateSubscriptionVariables
> = gql`
  subscription UnreadPostCountUpdate($appId: Int!, $userId: Int) {
    unreadPostCountUpdate(appId: $appId, userId: $userId) {
      appId
      userId
      roomId
      action
    }
  }
`;
