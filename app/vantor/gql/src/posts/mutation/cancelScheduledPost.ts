import { graphql } from 'app/vantor/gql/graphql';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Turns a scheduled post back into a draft. */
export const CANCEL_SCHEDULED_POST = graphql(
  `
    mutation CancelScheduledPost($postId: Int!) {
      cancelScheduledPost(postId: $postId) {
        ...postDetailsFields
      }
    }
  `,
  POST_DETAILS_FIELDS,
);
