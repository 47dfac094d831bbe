import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  UnFeaturePostMutation,
  UnFeaturePostMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Takes a post out of the featured ones. */
export const UN_FEATURE_POST: TypedDocumentNode<
  UnFeaturePostMutation,
  UnFeaturePostMutationVariables
> = gql`
  mutation UnFeaturePost($postId: Int!) {
    unFeaturePost(postId: $postId) {
      ...postDetailsFields
    }
  }
  ${POST_DETAILS_FIELDS}
`;
