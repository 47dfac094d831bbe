import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  RenotifyPostUsersMutation,
  RenotifyPostUsersMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Re-notifies members who have not read a post, or one of its comments. */
export const RENOTIFY_POST_USERS: TypedDocumentNode<
  RenotifyPostUsersMutation,
  RenotifyPostUsersMutationVariables
> = gql`
  mutation RenotifyPostUsers($postId: Int!, $commentId: Int) {
    renotifyPostUsers(postId: $postId, commentId: $commentId)
  }
`;
