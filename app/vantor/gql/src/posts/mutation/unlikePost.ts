import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  UnlikePostMutation,
  UnlikePostMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Takes the like back. */
export const UNLIKE_POST: TypedDocumentNode<UnlikePostMutation, UnlikePostMutationVariables> = gql`
  mutation UnlikePost($postId: Int!) {
    unlikePost(postId: $postId) {
      id
      totalLikes
      likedByMe
    }
  }
`;
