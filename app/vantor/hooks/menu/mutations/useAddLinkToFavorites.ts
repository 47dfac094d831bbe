import { ADD_LINK_TO_FAVORITES } from 'app/vantor/gql/src/menu/mutation/addLinkToFavorites';
import { useFavoriteAction } from './useFavoriteAction';

/** Adds a menu link to the favourites. */
export function useAddLinkToFavorites({ id }: { id: string }) {
  const [addLink, state] = useFavoriteAction(ADD_LINK_TO_FAVORITES, {
    id,
    action: 'add',
    expected: { addLinkToFavorites: [] },
  });
  return { addLink, ...state };
}
