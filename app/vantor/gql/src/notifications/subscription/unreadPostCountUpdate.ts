import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  UnreadPostCountUpdateSubscription,
  UnreadPostCountUpdateSubscriptionVariables,
} from 'app/vantor/gql/generated/operations';

/** Emits when a room's unread counts change. */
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
