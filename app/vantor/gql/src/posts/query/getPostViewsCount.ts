import { graphql } from 'app/vantor/gql/graphql';

/** How many have read a post, without the list, which may hold thousands. */
export const GET_POST_VIEWS_COUNT = graphql(`
  query GetPostViewsCount($postId: Int!) {
    getPostViews(postId: $postId) {
      total
    }
  }
`);
