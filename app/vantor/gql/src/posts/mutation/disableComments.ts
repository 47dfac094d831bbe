import { graphql } from 'app/vantor/gql/graphql';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Closes a post to further comments. */
export const DISABLE_COMMENTS = graphql(
  `
    mutation DisableComments($postId: Int!) {
      disableComments(postId: $postId) {
        ...postDetailsFields
      }
    }
  `,
  POST_DETAILS_FIELDS,
);
