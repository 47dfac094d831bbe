import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  PublishPostMutation,
  PublishPostMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Publishes a post, or the edits to it. */
export const PUBLISH_POST: TypedDocumentNode<PublishPostMutation, PublishPostMutationVariables> =
  gql`
    mutation PublishPost($input: UpdatePostInput!) {
      publishPost(input: $input) {
        ...postDetailsFields
      }
    }
    ${POST_DETAILS_FIELDS}
  `;
