import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  setViewerInputMutation,
  setViewerInputMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** Submits the member's answer to a post's question. */
export const SET_VIEWER_INPUT: TypedDocumentNode<
  setViewerInputMutation,
  setViewerInputMutationVariables
> = gql`
  mutation setViewerInput($input: SetViewerInputInput!) {
    setViewerInput(input: $input) {
      ...postDetailsFields
    }
  }
  ${POST_DETAILS_FIELDS}
`;
