import { graphql } from 'app/vantor/gql/graphql';

/** The members who like a comment. */
export const GET_COMMENT_LIKES = graphql(`
  query GetCommentLikes($commentId: Int!) {
    getCommentLikes(commentId: $commentId) {
      id
      displayName
      avatarSrc
    }
  }
`);
