import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  ArchivePostMutation,
  ArchivePostMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Moves a post into its room's archive. */
export const ARCHIVE_POST: TypedDocumentNode<ArchivePostMutation, ArchivePostMutationVariables> =
  gql`
  mutation ArchivePost($postId: Int!) {
    archivePost(postId: $postId) {
      ...postDetailsFields
    }
  }
  ${POST_DETAILS_FIELDS}
`;
