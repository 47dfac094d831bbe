import { graphql } from 'app/vantor/gql/graphql';

/** Takes the like back. */
export const UNLIKE_POST = graphql(`
  mutation UnlikePost($postId: Int!) {
    unlikePost(postId: $postId) {
      id
      totalLikes
      likedByMe
    }
  }
`);
