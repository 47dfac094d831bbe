import type { MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import { useCallback, useState } from 'react';

type OpenCategories = Readonly<Record<string, boolean>>;

/**
 * Which categories are open: at first as the server says, from then on as the member leaves them, also
 * when the menu loads anew.
 */
export function useOpenCategories(menuItems: MyMenu['menuItems']) {
  const [openCategories, setOpenCategories] = useState<OpenCategories>({});
  const unseen = Object.values(menuItems).filter(
    ({ id, __typename }) => __typename === 'Category' && !(id in openCategories),
  );
  if (unseen.length > 0) {
    // The server may say 1 and 0.
    const defaults = unseen.map(({ id, expand }) => [id, Boolean(expand ?? true)] as const);
    setOpenCategories({ ...openCategories, ...Object.fromEntries(defaults) });
  }
  const setCategoryOpen = useCallback(
    (id: string, isOpen: boolean) => setOpenCategories((open) => ({ ...open, [id]: isOpen })),
    [],
  );
  return { openCategories, setCategoryOpen };
}
