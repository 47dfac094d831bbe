import { graphql } from 'app/vantor/gql/graphql';

/** Who has read a post, and when. */
export const GET_POST_VIEWS = graphql(`
  query GetPostViews($postId: Int!) {
    getPostViews(postId: $postId) {
      total
      views {
        user {
          id
          displayName
        }
        timestamp
        sinceEdit
      }
    }
  }
`);
