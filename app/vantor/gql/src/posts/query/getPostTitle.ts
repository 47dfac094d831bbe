import { graphql } from 'app/vantor/gql/graphql';

/** A post's title, for links. It selects no body, so the post stays unread. */
export const GET_POST_TITLE = graphql(`
  query GetPostTitle($postId: Int!) {
    getPost(postId: $postId) {
      id
      content {
        id
        title
      }
    }
  }
`);
