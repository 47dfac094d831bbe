import type { MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import { useMenu } from 'app/vantor/hooks/menu/query/useMenu';
import { useState } from 'react';

const noMenu: MyMenu = { order: [], menuItems: {} };

/** Whether the server has sent a menu at all. */
export const isFilled = ({ order, menuItems }: MyMenu) =>
  order.length > 0 && Object.keys(menuItems).length > 0;

/** The last valid menu: empty or failed responses are ignored. */
export function useLastValidMenu() {
  const { data: menu } = useMenu();
  const [lastValid, setLastValid] = useState(noMenu);
  if (!menu || menu === lastValid || !isFilled(menu)) return lastValid;
  setLastValid(menu);
  return menu;
}
