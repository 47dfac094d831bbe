import { graphql } from 'app/vantor/gql/graphql';

/** Takes a link out of the favourites. */
export const REMOVE_LINK_FROM_FAVORITES = graphql(`
  mutation RemoveLinkFromFavorites($id: String!) {
    removeLinkFromFavorites(id: $id)
  }
`);
