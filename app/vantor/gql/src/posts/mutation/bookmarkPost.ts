import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  BookmarkPostMutation,
  BookmarkPostMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Adds a post to the member's bookmarks. */
export const BOOKMARK_POST: TypedDocumentNode<BookmarkPostMutation, BookmarkPostMutationVariables> =
  gql`
  mutation BookmarkPost($postId: Int!) {
    bookmarkPost(postId: $postId) {
      ...postDetailsFields
    }
  }
  ${POST_DETAILS_FIELDS}
`;
