import { graphql } from 'app/vantor/gql/graphql';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Publishes a post, or the edits to it. */
export const PUBLISH_POST = graphql(
  `
      mutation PublishPost($input: UpdatePostInput!) {
        publishPost(input: $input) {
          ...postDetailsFields
        }
      }
    `,
  POST_DETAILS_FIELDS,
);
