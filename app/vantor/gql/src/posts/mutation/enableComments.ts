import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  EnableCommentsMutation,
  EnableCommentsMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Opens a post to comments. */
export const ENABLE_COMMENTS: TypedDocumentNode<
  EnableCommentsMutation,
  EnableCommentsMutationVariables
> = gql`
  mutation EnableComments($postId: Int!) {
    enableComments(postId: $postId) {
      ...postDetailsFields
    }
  }
  ${POST_DETAILS_FIELDS}
`;
