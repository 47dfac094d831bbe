import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  UpdatePostDraftMutation,
  UpdatePostDraftMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Saves what was changed in a draft. */
export const UPDATE_POST_DRAFT: TypedDocumentNode<
  UpdatePostDraftMutation,
  UpdatePostDraftMutationVariables
> = gql`
  mutation UpdatePostDraft($input: UpdatePostInput!) {
    updatePostDraft(input: $input) {
      ...postDetailsFields
    }
  }
  ${POST_DETAILS_FIELDS}
`;
