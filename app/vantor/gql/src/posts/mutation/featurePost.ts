import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  FeaturePostMutation,
  FeaturePostMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Features a post for everybody. */
export const FEATURE_POST: TypedDocumentNode<FeaturePostMutation, FeaturePostMutationVariables> =
  gql`
  mutation FeaturePost($postId: Int!) {
    featurePost(postId: $postId) {
      ...postDetailsFields
    }
  }
  ${POST_DETAILS_FIELDS}
`;
