import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  UnBookmarkPostMutation,
  UnBookmarkPostMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Takes a post out of the member's bookmarks. */
export const UN_BOOKMARK_POST: TypedDocumentNode<
  UnBookmarkPostMutation,
  UnBookmarkPostMutationVariables
> = gql`
  mutation UnBookmarkPost($postId: Int!) {
    unBookmarkPost(postId: $postId) {
      ...postDetailsFields
    }
  }
  ${POST_DETAILS_FIELDS}
`;
