import { graphql } from 'app/vantor/gql/graphql';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Saves what was changed in the draft of a private post. */
export const UPDATE_PRIVATE_POST_DRAFT = graphql(
  `
    mutation UpdatePrivatePostDraft($input: UpdatePrivatePostInput!) {
      updatePrivatePostDraft(input: $input) {
        ...postDetailsFields
      }
    }
  `,
  POST_DETAILS_FIELDS,
);
