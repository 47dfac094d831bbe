import { graphql } from 'app/vantor/gql/graphql';
import { COMMENT_DETAILS_FIELDS } from '../fragments/commentDetailsFields';

/** Each comment on a post as it is published, changed or deleted. */
export const POST_COMMENT_PUBLISHED = graphql(
  `
    subscription PostCommentPublished($appId: Int!, $postId: Int!) {
      postCommentPublished(appId: $appId, postId: $postId) {
        ...commentDetailsFields
      }
    }
  `,
  COMMENT_DETAILS_FIELDS,
);
