import { graphql } from 'app/vantor/gql/graphql';

/**
 * Says when a post changes or somebody answers it, with what a calendar shows of it. It is short, for
 * screens that watch many posts.
 */
export const POST_EDITED = graphql(`
  subscription PostEdited($appId: Int!, $postId: Int!) {
    postPublished(appId: $appId, postId: $postId) {
      id
      deleted
      archived
      roomId
      folder {
        id
      }
      content {
        id
        title
      }
      typeSpecificProps
    }
  }
`);
