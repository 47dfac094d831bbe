import { graphql } from 'app/vantor/gql/graphql';

/** Re-notifies members who have not answered a post's question. */
export const RENOTIFY_POST_USERS_WHO_HAVENT_RESPONDED = graphql(`
  mutation RenotifyPostUsersWhoHaventResponded($postId: Int!) {
    renotifyPostUsersWhoHaventResponded(postId: $postId)
  }
`);
