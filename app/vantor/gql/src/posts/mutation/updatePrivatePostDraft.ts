import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  UpdatePrivatePostDraftMutation,
  UpdatePrivatePostDraftMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Saves what was changed in the draft of a private post. */
export const UPDATE_PRIVATE_POST_DRAFT: TypedDocumentNode<
  UpdatePrivatePostDraftMutation,
  UpdatePrivatePostDraftMutationVariables
> = gql`
  mutation UpdatePrivatePostDraft($input: UpdatePrivatePostInput!) {
    updatePrivatePostDraft(input: $input) {
      ...postDetailsFields
    }
  }
  ${POST_DETAILS_FIELDS}
`;
