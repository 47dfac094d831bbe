import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  RemoveLinkFromFavoritesMutation,
  RemoveLinkFromFavoritesMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Takes a link out of the favourites. */
export const REMOVE_LINK_FROM_FAVORITES: TypedDocumentNode<
  RemoveLinkFromFavoritesMutation,
  RemoveLinkFromFavoritesMutationVariables
> = gql`
  mutation RemoveLinkFromFavorites($id: String!) {
    removeLinkFromFavorites(id: $id)
  }
`;
