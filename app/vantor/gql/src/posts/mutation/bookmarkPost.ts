import { graphql } from 'app/vantor/gql/graphql';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Adds a post to the member's bookmarks. */
export const BOOKMARK_POST = graphql(
  `
    mutation BookmarkPost($postId: Int!) {
      bookmarkPost(postId: $postId) {
        ...postDetailsFields
      }
    }
  `,
  POST_DETAILS_FIELDS,
);
