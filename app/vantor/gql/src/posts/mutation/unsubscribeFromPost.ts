import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  UnsubscribeFromPostMutation,
  UnsubscribeFromPostMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Stops following a post. */
export const UNSUBSCRIBE_FROM_POST: TypedDocumentNode<
  UnsubscribeFromPostMutation,
  UnsubscribeFromPostMutationVariables
> = gql`
  mutation UnsubscribeFromPost($postId: Int!) {
    unsubscribeFromPost(postId: $postId) {
      ...postDetailsFields
    }
  }
  ${POST_DETAILS_FIELDS}
`;
