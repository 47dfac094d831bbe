import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetPostLikesQuery,
  GetPostLikesQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** Who likes a post. */
export const GET_POST_LIKES: TypedDocumentNode<GetPostLikesQuery, GetPostLikesQueryVariables> = gql`
  query GetPostLikes($postId: Int!) {
    getPostLikes(postId: $postId) {
      id
      displayName
      avatarSrc
    }
  }
`;
