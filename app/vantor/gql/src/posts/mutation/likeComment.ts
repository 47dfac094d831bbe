import { graphql } from 'app/vantor/gql/graphql';

/** Likes a comment. */
export const LIKE_COMMENT = graphql(`
  mutation LikeComment($commentId: Int!) {
    likeComment(commentId: $commentId) {
      id
      totalLikes
      likedByMe
    }
  }
`);
