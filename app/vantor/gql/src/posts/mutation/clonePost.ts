import { graphql } from 'app/vantor/gql/graphql';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Copies a post into a new draft. */
export const CLONE_POST = graphql(
  `
    mutation ClonePost($postId: Int!) {
      clonePost(postId: $postId) {
        ...postDetailsFields
      }
    }
  `,
  POST_DETAILS_FIELDS,
);
