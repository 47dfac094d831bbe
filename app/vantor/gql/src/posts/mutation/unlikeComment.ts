import { graphql } from 'app/vantor/gql/graphql';

/** Removes the like from a comment. */
export const UNLIKE_COMMENT = graphql(`
  mutation UnlikeComment($commentId: Int!) {
    unlikeComment(commentId: $commentId) {
      id
      totalLikes
      likedByMe
    }
  }
`);
