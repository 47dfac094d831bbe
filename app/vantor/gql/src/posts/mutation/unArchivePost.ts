import { graphql } from 'app/vantor/gql/graphql';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Brings a post back from the archive. */
export const UN_ARCHIVE_POST = graphql(
  `
    mutation UnArchivePost($postId: Int!) {
      unArchivePost(postId: $postId) {
        ...postDetailsFields
      }
    }
  `,
  POST_DETAILS_FIELDS,
);
