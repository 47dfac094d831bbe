import type { ApolloClient } from '@apollo/client';
import { GET_MY_MENU } from 'app/vantor/gql/src/menu/query/getMyMenu';
import { MenuSection, type MyMenu } from '../MyMenu';

export type FavoriteAction = 'add' | 'remove';

/** Returns the menu with a link added to or removed from the favourites. */
function withFavorite(menu: MyMenu, id: string, action: FavoriteAction): MyMenu {
  const favorites = menu.menuItems[MenuSection.favorites];
  if (!favorites) return menu;
  const { children = [] } = favorites;
  const changed = action === 'add' ? [...children, id] : children.filter((child) => child !== id);
  const menuItems = {
    ...menu.menuItems,
    [MenuSection.favorites]: { ...favorites, children: changed },
  };
  return { ...menu, menuItems };
}

interface FavoriteChange {
  client: Pick<ApolloClient, 'cache'>;
  id: string;
  action: FavoriteAction;
}

/** Applies a favourite change to the cached menu. */
export function addRemoveFavoritesInMenu({ client, id, action }: FavoriteChange) {
  client.cache.updateQuery({ query: GET_MY_MENU }, (cached) =>
    cached ? { getMyMenu: withFavorite(cached.getMyMenu as MyMenu, id, action) } : undefined,
  );
}
