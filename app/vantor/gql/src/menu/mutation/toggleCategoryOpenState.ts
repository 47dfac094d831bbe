import { graphql } from 'app/vantor/gql/graphql';

/** Remembers whether a category of the menu is open. */
export const TOGGLE_CATEGORY_OPEN_STATE = graphql(`
  mutation ToggleCategory($id: String!, $isOpen: Boolean!) {
    toggleCategoryOpenState(id: $id, isOpen: $isOpen) {
      id
      isOpen
    }
  }
`);
