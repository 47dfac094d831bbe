import { graphql } from 'app/vantor/gql/graphql';
import { COMMENT_DETAILS_FIELDS } from '../fragments/commentDetailsFields';

/** Creates the draft of a comment or reply. */
export const CREATE_POST_COMMENT_DRAFT = graphql(
  `
    mutation CreatePostCommentDraft($input: CreateCommentInput!) {
      createPostCommentDraft(input: $input) {
        ...commentDetailsFields
      }
    }
  `,
  COMMENT_DETAILS_FIELDS,
);
