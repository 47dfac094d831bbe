import { graphql } from 'app/vantor/gql/graphql';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Creates a draft in a folder. */
export const CREATE_POST_DRAFT = graphql(
  `
    mutation CreatePostDraft($input: CreatePostInput!) {
      createPostDraft(input: $input) {
        ...postDetailsFields
      }
    }
  `,
  POST_DETAILS_FIELDS,
);
