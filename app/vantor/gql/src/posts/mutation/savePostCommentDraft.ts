import { graphql } from 'app/vantor/gql/graphql';
import { COMMENT_DETAILS_FIELDS } from '../fragments/commentDetailsFields';

/** Saves a comment draft's content or parent. */
export const SAVE_POST_COMMENT_DRAFT = graphql(
  `
    mutation SavePostCommentDraft($input: UpdateCommentInput!) {
      savePostCommentDraft(input: $input) {
        ...commentDetailsFields
      }
    }
  `,
  COMMENT_DETAILS_FIELDS,
);
