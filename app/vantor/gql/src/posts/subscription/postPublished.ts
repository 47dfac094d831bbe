import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  PostPublishedSubscription,
  PostPublishedSubscriptionVariables,
} from 'app/vantor/gql/generated/operations';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Emits the post whenever it changes. */
export const POST_PUBLISHED: TypedDocumentNode<
  PostPublishedSubscription,
  PostPublishedSubscriptionVariables
> = gql`
  subscription PostPublished($appId: Int!, $postId: Int!) {
    postPublished(appId: $appId, postId: $postId) {
      ...postDetailsFields
    }
  }
  ${POST_DETAILS_FIELDS}
`;
