import { graphql } from 'app/vantor/gql/graphql';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Features a post for everybody. */
export const FEATURE_POST = graphql(
  `
    mutation FeaturePost($postId: Int!) {
      featurePost(postId: $postId) {
        ...postDetailsFields
      }
    }
  `,
  POST_DETAILS_FIELDS,
);
