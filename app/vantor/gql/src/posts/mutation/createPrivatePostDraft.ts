import { graphql } from 'app/vantor/gql/graphql';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Creates the draft of a private post. */
export const CREATE_PRIVATE_POST_DRAFT = graphql(
  `
    mutation CreatePrivatePostDraft($input: CreatePrivatePostInput!) {
      createPrivatePostDraft(input: $input) {
        ...postDetailsFields
      }
    }
  `,
  POST_DETAILS_FIELDS,
);
