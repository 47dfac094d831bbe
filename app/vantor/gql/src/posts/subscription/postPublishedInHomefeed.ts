import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  PostPublishedInHomefeedSubscription,
  PostPublishedInHomefeedSubscriptionVariables,
} from 'app/vantor/gql/generated/operations';

/** Emits for each new post in the member's home feed. */
export const POST_PUBLISHED_IN_HOMEFEED: TypedDocumentNode<
  PostPublishedInHomefeedSubscription,
  PostPublishedInHomefeedSubscriptionVariables
> = gql`
  subscription PostPublishedInHomefeed($appId: Int!) {
    postPublishedInHomefeed(appId: $appId) {
      id
      appId
      roomId
    }
  }
`;
