import { graphql } from 'app/vantor/gql/graphql';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Deletes a post, a draft or a whole series of events. */
export const DELETE_POST = graphql(
  `
    mutation DeletePost($postId: Int!, $isRecurringTemplateSaveType: Boolean) {
      deletePost(postId: $postId, isRecurringTemplateSaveType: $isRecurringTemplateSaveType) {
        ...postDetailsFields
      }
    }
  `,
  POST_DETAILS_FIELDS,
);
