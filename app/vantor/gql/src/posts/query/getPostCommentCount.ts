import { graphql } from 'app/vantor/gql/graphql';

/** Refreshes a cached post's number of comments. */
export const GET_POST_COMMENT_COUNT = graphql(`
  query GetPostCommentCount($postId: Int!) {
    getPost(postId: $postId) {
      id
      totalComments
    }
  }
`);
