import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SubscribeToPostMutation,
  SubscribeToPostMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Follows a post. */
export const SUBSCRIBE_TO_POST: TypedDocumentNode<
  SubscribeToPostMutation,
  SubscribeToPostMutationVariables
> = gql`
  mutation SubscribeToPost($postId: Int!) {
    subscribeToPost(postId: $postId) {
      ...postDetailsFields
    }
  }
  ${POST_DETAILS_FIELDS}
`;
