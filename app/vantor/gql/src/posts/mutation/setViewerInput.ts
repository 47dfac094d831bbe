import { graphql } from 'app/vantor/gql/graphql';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Submits the member's answer to a post's question. */
export const SET_VIEWER_INPUT = graphql(
  `
    mutation setViewerInput($input: SetViewerInputInput!) {
      setViewerInput(input: $input) {
        ...postDetailsFields
      }
    }
  `,
  POST_DETAILS_FIELDS,
);
