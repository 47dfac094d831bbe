import { graphql } from 'app/vantor/gql/graphql';

/** Adds a link of the menu to the favourites. */
export const ADD_LINK_TO_FAVORITES = graphql(`
  mutation AddLinkToFavorites($id: String!) {
    addLinkToFavorites(id: $id)
  }
`);
