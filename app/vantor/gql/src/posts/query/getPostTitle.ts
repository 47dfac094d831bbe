import { graphql } from 'app/vantor/gql/graphql';

/** A post's title, for links. The server recognises the operation name and leaves it unread. */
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
