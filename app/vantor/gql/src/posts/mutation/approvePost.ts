import { graphql } from 'app/vantor/gql/graphql';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Publishes a post that waited for approval. */
export const APPROVE_POST = graphql(
  `
    mutation ApprovePost($postId: Int!) {
      approvePost(postId: $postId) {
        ...postDetailsFields
      }
    }
  `,
  POST_DETAILS_FIELDS,
);
