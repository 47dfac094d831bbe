import { graphql } from 'app/vantor/gql/graphql';
import { COMMENT_DETAILS_FIELDS } from '../fragments/commentDetailsFields';

/** Publishes a draft, or an edit of a published comment. */
export const PUBLISH_POST_COMMENT = graphql(
  `
    mutation PublishPostComment($input: UpdateCommentInput!) {
      publishPostComment(input: $input) {
        ...commentDetailsFields
      }
    }
  `,
  COMMENT_DETAILS_FIELDS,
);
