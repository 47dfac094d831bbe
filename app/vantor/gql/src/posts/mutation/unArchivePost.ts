import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  UnArchivePostMutation,
  UnArchivePostMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Brings a post back from the archive. */
export const UN_ARCHIVE_POST: TypedDocumentNode<
  UnArchivePostMutation,
  UnArchivePostMutationVariables
> = gql`
  mutation UnArchivePost($postId: Int!) {
    unArchivePost(postId: $postId) {
      ...postDetailsFields
    }
  }
  ${POST_DETAILS_FIELDS}
`;
