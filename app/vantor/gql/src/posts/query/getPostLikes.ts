import { graphql } from 'app/vantor/gql/graphql';

/** Who likes a post. */
export const GET_POST_LIKES = graphql(`
  query GetPostLikes($postId: Int!) {
    getPostLikes(postId: $postId) {
      id
      displayName
      avatarSrc
    }
  }
`);
