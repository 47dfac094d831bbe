import type { ApolloCache } from '@apollo/client';
import { GET_MY_MENU } from 'app/vantor/gql/src/menu/query/getMyMenu';
import type { MenuItem, MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import { roomLinkId } from 'app/vantor/hooks/shared/roomLinkId';

/** Shows a room's new icon in the cached menu. */
export function updateMenuIcon(
  cache: ApolloCache,
  roomId: number,
  icon: Pick<MenuItem, 'iconUrl' | 'svgIcon'>,
) {
  const id = roomLinkId(roomId);
  cache.updateQuery({ query: GET_MY_MENU }, (cached) => {
    const menu = cached?.getMyMenu as MyMenu | undefined;
    if (!menu?.menuItems[id]) return undefined;
    const menuItems = { ...menu.menuItems, [id]: { ...menu.menuItems[id], ...icon } };
    return { getMyMenu: { ...menu, menuItems } };
  });
}
