import { graphql } from 'app/vantor/gql/graphql';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Takes a post out of the member's bookmarks. */
export const UN_BOOKMARK_POST = graphql(
  `
    mutation UnBookmarkPost($postId: Int!) {
      unBookmarkPost(postId: $postId) {
        ...postDetailsFields
      }
    }
  `,
  POST_DETAILS_FIELDS,
);
