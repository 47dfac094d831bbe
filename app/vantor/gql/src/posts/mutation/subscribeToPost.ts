import { graphql } from 'app/vantor/gql/graphql';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Follows a post. */
export const SUBSCRIBE_TO_POST = graphql(
  `
    mutation SubscribeToPost($postId: Int!) {
      subscribeToPost(postId: $postId) {
        ...postDetailsFields
      }
    }
  `,
  POST_DETAILS_FIELDS,
);
