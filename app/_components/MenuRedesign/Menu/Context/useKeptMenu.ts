import { useMenu } from 'app/vantor/hooks/menu';
import type { MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import { useState } from 'react';

const noMenu: MyMenu = { order: [], menuItems: {} };

const isFilled = ({ order, menuItems }: MyMenu) =>
  order.length > 0 && Object.keys(menuItems).length > 0;

/** The last good menu: an empty or failed answer leaves it standing. */
export function useKeptMenu() {
  const { data: menu } = useMenu();
  const [kept, setKept] = useState(noMenu);
  if (!menu || menu === kept || !isFilled(menu)) return kept;
  setKept(menu);
  return menu;
}
