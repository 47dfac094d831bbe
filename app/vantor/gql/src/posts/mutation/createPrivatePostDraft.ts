import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  CreatePrivatePostDraftMutation,
  CreatePrivatePostDraftMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Creates the draft of a private post. */
export const CREATE_PRIVATE_POST_DRAFT: TypedDocumentNode<
  CreatePrivatePostDraftMutation,
  CreatePrivatePostDraftMutationVariables
> = gql`
  mutation CreatePrivatePostDraft($input: CreatePrivatePostInput!) {
    createPrivatePostDraft(input: $input) {
      ...postDetailsFields
    }
  }
  ${POST_DETAILS_FIELDS}
`;
