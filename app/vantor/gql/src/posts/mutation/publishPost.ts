import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  PublishPostMutation,
  PublishPostMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Brings a post before its readers, or what was changed in it. */
export const PUBLISH_POST: TypedDocumentNode<PublishPostMutation, PublishPostMutationVariables> =
  gql`
    mutation PublishPost($input: UpdatePostInput!) {
      publishPost(input: $input) {
        ...postDetailsFields
      }
    }
    ${POST_DETAILS_FIELDS}
  `;
