import { graphql } from 'app/vantor/gql/graphql';
import { COMMENT_DETAILS_FIELDS } from '../fragments/commentDetailsFields';

/** A page of a post's top-level comments, or of one comment's replies. */
export const GET_POST_COMMENTS = graphql(
  `
    query GetPostCommentsPaginated($input: GetPostCommentsInput!) {
      getPostCommentsPaginated(input: $input) {
        comments {
          ...commentDetailsFields
        }
        cursor {
          page
          lastId
          hasMore
        }
      }
    }
  `,
  COMMENT_DETAILS_FIELDS,
);
