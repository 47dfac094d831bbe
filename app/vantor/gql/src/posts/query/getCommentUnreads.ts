import { graphql } from 'app/vantor/gql/graphql';

/** Who has not read a comment yet. */
export const GET_COMMENT_UNREADS = graphql(`
  query GetCommentUnreads($commentId: Int!) {
    getCommentUnreads(commentId: $commentId) {
      total
      unreads {
        id
        displayName
      }
    }
  }
`);
