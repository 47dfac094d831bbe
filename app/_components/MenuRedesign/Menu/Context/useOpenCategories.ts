import type { MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import { useCallback, useState } from 'react';

type OpenCategories = Readonly<Record<string, boolean>>;

/**
 * Which categories are open. The server gives the initial state; after that it is local and
 * survives refetches.
 */
export function useOpenCategories(menuItems: MyMenu['menuItems']) {
  const [openCategories, setOpenCategories] = useState<OpenCategories>({});
  const unseen = Object.values(menuItems).filter(
    ({ id, __typename }) => __typename === 'Category' && !(id in openCategories),
  );
  if (unseen.length > 0) {
    // The server may send 1 and 0 instead of booleans.
    const defaults = unseen.map(({ id, expand }) => [id, Boolean(expand ?? true)] as const);
    setOpenCategories({ ...openCategories, ...Object.fromEntries(defaults) });
  }
  const setCategoryOpen = useCallback(
    (id: string, isOpen: boolean) => setOpenCategories((open) => ({ ...open, [id]: isOpen })),
    [],
  );
  return { openCategories, setCategoryOpen };
}
