import { graphql } from 'app/vantor/gql/graphql';

/** Re-notifies members who gave a particular answer to a post's question. */
export const RENOTIFY_VIEWER_INPUT_USERS = graphql(`
  mutation RenotifyViewerInputUsers($postId: Int!, $viewerInputValue: String!) {
    renotifyViewerInputUsers(postId: $postId, viewerInputValue: $viewerInputValue)
  }
`);
