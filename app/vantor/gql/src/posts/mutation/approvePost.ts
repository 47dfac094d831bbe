import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  ApprovePostMutation,
  ApprovePostMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Publishes a post that waited for approval. */
export const APPROVE_POST: TypedDocumentNode<ApprovePostMutation, ApprovePostMutationVariables> =
  gql`
  mutation ApprovePost($postId: Int!) {
    approvePost(postId: $postId) {
      ...postDetailsFields
    }
  }
  ${POST_DETAILS_FIELDS}
`;
