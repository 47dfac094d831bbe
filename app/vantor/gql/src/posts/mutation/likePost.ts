import { graphql } from 'app/vantor/gql/graphql';

/** Likes a post. */
export const LIKE_POST = graphql(`
  mutation LikePost($postId: Int!) {
    likePost(postId: $postId) {
      id
      totalLikes
      likedByMe
    }
  }
`);
