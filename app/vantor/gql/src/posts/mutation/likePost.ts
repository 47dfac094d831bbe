import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  LikePostMutation,
  LikePostMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Likes a post. */
export const LIKE_POST: TypedDocumentNode<LikePostMutation, LikePostMutationVariables> = gql`
  mutation LikePost($postId: Int!) {
    likePost(postId: $postId) {
      id
      totalLikes
      likedByMe
    }
  }
`;
