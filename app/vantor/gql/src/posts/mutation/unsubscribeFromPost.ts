import { graphql } from 'app/vantor/gql/graphql';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Stops following a post. */
export const UNSUBSCRIBE_FROM_POST = graphql(
  `
    mutation UnsubscribeFromPost($postId: Int!) {
      unsubscribeFromPost(postId: $postId) {
        ...postDetailsFields
      }
    }
  `,
  POST_DETAILS_FIELDS,
);
