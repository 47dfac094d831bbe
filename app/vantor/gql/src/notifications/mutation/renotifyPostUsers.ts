import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  RenotifyPostUsersMutation,
  RenotifyPostUsersMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Tells those who have not read a post, or one of its comments, once more. */
export const RENOTIFY_POST_USERS: TypedDocumentNode<
  RenotifyPostUsersMutation,
  RenotifyPostUsersMutationVariables
> = gql`
  mutation RenotifyPostUsers($postId: Int!, $commentId: Int) {
    renotifyPostUsers(postId: $postId, commentId: $commentId)
  }
`;
