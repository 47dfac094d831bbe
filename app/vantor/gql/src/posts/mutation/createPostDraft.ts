import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  CreatePostDraftMutation,
  CreatePostDraftMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Creates a draft in a folder. */
export const CREATE_POST_DRAFT: TypedDocumentNode<
  CreatePostDraftMutation,
  CreatePostDraftMutationVariables
> = gql`
  mutation CreatePostDraft($input: CreatePostInput!) {
    createPostDraft(input: $input) {
      ...postDetailsFields
    }
  }
  ${POST_DETAILS_FIELDS}
`;
