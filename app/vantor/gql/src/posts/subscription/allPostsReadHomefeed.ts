import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  AllPostsReadHomefeedSubscription,
  AllPostsReadHomefeedSubscriptionVariables,
} from 'app/vantor/gql/generated/operations';

/** Emits when the member marks the home feed as read, on any device. */
export const ALL_POSTS_READ_HOMEFEED: TypedDocumentNode<
  AllPostsReadHomefeedSubscription,
  AllPostsReadHomefeedSubscriptionVariables
> = gql`
  subscription AllPostsReadHomefeed($appId: Int!, $userId: Int!, $action: NotificationUpdateCountAction) {
    allPostsReadHomefeed(appId: $appId, userId: $userId, action: $action) {
      appId
      userId
      action
    }
  }
`;
