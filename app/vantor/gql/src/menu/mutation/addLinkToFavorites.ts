import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  AddLinkToFavoritesMutation,
  AddLinkToFavoritesMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Adds a link of the menu to the favourites. */
export const ADD_LINK_TO_FAVORITES: TypedDocumentNode<
  AddLinkToFavoritesMutation,
  AddLinkToFavoritesMutationVariables
> = gql`
  mutation AddLinkToFavorites($id: String!) {
    addLinkToFavorites(id: $id)
  }
`;
