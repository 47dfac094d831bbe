import { graphql } from 'app/vantor/gql/graphql';
import { COMMENT_DETAILS_FIELDS } from '../fragments/commentDetailsFields';

/** Deletes a comment or discards a draft. */
export const DELETE_POST_COMMENT = graphql(
  `
    mutation DeletePostComment($commentId: Int!) {
      deletePostComment(commentId: $commentId) {
        ...commentDetailsFields
      }
    }
  `,
  COMMENT_DETAILS_FIELDS,
);
