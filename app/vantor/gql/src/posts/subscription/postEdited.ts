import { graphql } from 'app/vantor/gql/graphql';

/** Says when a post changes. It is short, for screens that watch many posts. */
export const POST_EDITED = graphql(`
  subscription PostEdited($appId: Int!, $postId: Int!) {
    postPublished(appId: $appId, postId: $postId) {
      id
      deleted
    }
  }
`);
