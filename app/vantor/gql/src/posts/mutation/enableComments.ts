import { graphql } from 'app/vantor/gql/graphql';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Opens a post to comments. */
export const ENABLE_COMMENTS = graphql(
  `
    mutation EnableComments($postId: Int!) {
      enableComments(postId: $postId) {
        ...postDetailsFields
      }
    }
  `,
  POST_DETAILS_FIELDS,
);
