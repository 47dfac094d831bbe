import { graphql } from 'app/vantor/gql/graphql';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Takes a post out of the featured ones. */
export const UN_FEATURE_POST = graphql(
  `
    mutation UnFeaturePost($postId: Int!) {
      unFeaturePost(postId: $postId) {
        ...postDetailsFields
      }
    }
  `,
  POST_DETAILS_FIELDS,
);
