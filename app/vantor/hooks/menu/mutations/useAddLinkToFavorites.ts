import { ADD_LINK_TO_FAVORITES } from 'app/vantor/gql/src/menu/mutation/addLinkToFavorites';
import { useFavoriteAction } from './useFavoriteAction';

/** Puts a link of the menu among the favourites. */
export function useAddLinkToFavorites({ id }: { id: string }) {
  const [addLink, state] = useFavoriteAction(ADD_LINK_TO_FAVORITES, { id, action: 'add' });
  return { addLink, ...state };
}
