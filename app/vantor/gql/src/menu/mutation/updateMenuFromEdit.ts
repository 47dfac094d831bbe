import { graphql } from 'app/vantor/gql/graphql';

/** Saves a rearranged menu. */
export const UPDATE_MENU_FROM_EDIT = graphql(`
  mutation UpdateMenuFromEdit($input: UpdateMenuEditsInput!) {
    updateMenuFromEdit(input: $input)
  }
`);
