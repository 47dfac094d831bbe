import { graphql } from 'app/vantor/gql/graphql';

/** Re-notifies members who have not read a post, or one of its comments. */
export const RENOTIFY_POST_USERS = graphql(`
  mutation RenotifyPostUsers($postId: Int!, $commentId: Int) {
    renotifyPostUsers(postId: $postId, commentId: $commentId)
  }
`);
