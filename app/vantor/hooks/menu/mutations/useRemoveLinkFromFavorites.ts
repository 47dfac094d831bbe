import { REMOVE_LINK_FROM_FAVORITES } from 'app/vantor/gql/src/menu/mutation/removeLinkFromFavorites';
import { useFavoriteAction } from './useFavoriteAction';

/** Takes a link out of the favourites. */
export function useRemoveLinkFromFavorites({ id }: { id: string }) {
  const [removeLink, state] = useFavoriteAction(REMOVE_LINK_FROM_FAVORITES, {
    id,
    action: 'remove',
    expected: { removeLinkFromFavorites: [] },
  });
  return { removeLink, ...state };
}
