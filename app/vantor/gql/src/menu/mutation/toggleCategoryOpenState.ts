import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  ToggleCategoryMutation,
  ToggleCategoryMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Remembers whether a category of the menu is open. */
export const TOGGLE_CATEGORY_OPEN_STATE: TypedDocumentNode<
  ToggleCategoryMutation,
  ToggleCategoryMutationVariables
> = gql`
  mutation ToggleCategory($id: String!, $isOpen: Boolean!) {
    toggleCategoryOpenState(id: $id, isOpen: $isOpen) {
      id
      isOpen
    }
  }
`;
