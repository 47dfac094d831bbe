import { graphql } from 'app/vantor/gql/graphql';

/** Who has not read a post yet. */
export const GET_POST_UNREADS = graphql(`
  query GetPostUnreads($postId: Int!) {
    getPostUnreads(postId: $postId) {
      total
      unreads {
        id
        displayName
      }
    }
  }
`);
