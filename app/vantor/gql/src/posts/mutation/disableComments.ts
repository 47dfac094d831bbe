import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  DisableCommentsMutation,
  DisableCommentsMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Closes a post to further comments. */
export const DISABLE_COMMENTS: TypedDocumentNode<
  DisableCommentsMutation,
  DisableCommentsMutationVariables
> = gql`
  mutation DisableComments($postId: Int!) {
    disableComments(postId: $postId) {
      ...postDetailsFields
    }
  }
  ${POST_DETAILS_FIELDS}
`;
