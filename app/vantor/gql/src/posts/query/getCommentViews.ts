import { graphql } from 'app/vantor/gql/graphql';

/** Who has read a comment, and when. */
export const GET_COMMENT_VIEWS = graphql(`
  query GetCommentReads($commentId: Int!) {
    getCommentViews(commentId: $commentId) {
      total
      views {
        user {
          id
          displayName
        }
        timestamp
        sinceEdit
      }
    }
  }
`);
