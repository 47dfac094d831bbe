import { graphql } from 'app/vantor/gql/graphql';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Sends a private post to its recipients. */
export const PUBLISH_PRIVATE_POST = graphql(
  `
    mutation PublishPrivatePost($input: UpdatePrivatePostInput!) {
      publishPrivatePost(input: $input) {
        ...postDetailsFields
      }
    }
  `,
  POST_DETAILS_FIELDS,
);
