import { graphql } from 'app/vantor/gql/graphql';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Saves what was changed in a draft. */
export const UPDATE_POST_DRAFT = graphql(
  `
    mutation UpdatePostDraft($input: UpdatePostInput!) {
      updatePostDraft(input: $input) {
        ...postDetailsFields
      }
    }
  `,
  POST_DETAILS_FIELDS,
);
