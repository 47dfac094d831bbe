import { graphql } from 'app/vantor/gql/graphql';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Emits the post whenever it changes. */
export const POST_PUBLISHED = graphql(
  `
    subscription PostPublished($appId: Int!, $postId: Int!) {
      postPublished(appId: $appId, postId: $postId) {
        ...postDetailsFields
      }
    }
  `,
  POST_DETAILS_FIELDS,
);
