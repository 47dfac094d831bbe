import { graphql } from 'app/vantor/gql/graphql';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Moves a post into its room's archive. */
export const ARCHIVE_POST = graphql(
  `
    mutation ArchivePost($postId: Int!) {
      archivePost(postId: $postId) {
        ...postDetailsFields
      }
    }
  `,
  POST_DETAILS_FIELDS,
);
