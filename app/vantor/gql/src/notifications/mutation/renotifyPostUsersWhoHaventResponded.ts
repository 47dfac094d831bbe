import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  RenotifyPostUsersWhoHaventRespondedMutation,
  RenotifyPostUsersWhoHaventRespondedMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Re-notifies members who have not answered a post's question. */
export const RENOTIFY_POST_USERS_WHO_HAVENT_RESPONDED: TypedDocumentNode<
  RenotifyPostUsersWhoHaventRespondedMutation,
  RenotifyPostUsersWhoHaventRespondedMutationVariables
> = gql`
  mutation RenotifyPostUsersWhoHaventResponded($postId: Int!) {
    renotifyPostUsersWhoHaventResponded(postId: $postId)
  }
`;
