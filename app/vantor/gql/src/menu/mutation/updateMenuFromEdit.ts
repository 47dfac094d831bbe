import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  UpdateMenuFromEditMutation,
  UpdateMenuFromEditMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Saves a rearranged menu. */
export const UPDATE_MENU_FROM_EDIT: TypedDocumentNode<
  UpdateMenuFromEditMutation,
  UpdateMenuFromEditMutationVariables
> = gql`
  mutation UpdateMenuFromEdit($input: UpdateMenuEditsInput!) {
    updateMenuFromEdit(input: $input)
  }
`;
