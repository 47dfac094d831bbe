import { MenuSection, type MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import { useMenu } from 'app/vantor/hooks/menu/query/useMenu';
import { EVERYBODY, useMenuUpdates } from 'app/vantor/hooks/menu/subscriptions/useMenuUpdates';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { usePlugins } from 'app/vantor/hooks/plugins/query/usePlugins';
import { usePluginUpdates } from 'app/vantor/hooks/plugins/subscriptions/usePluginUpdates';
import { useCatchUp } from 'app/vantor/hooks/shared/useCatchUp';
import { useLiveRefetch } from 'app/vantor/hooks/shared/useLiveRefetch';
import { useRefreshUser, useUser } from 'app/vantor/hooks/user/query/useUser';
import { type ReactNode, useCallback, useMemo, useRef, useState } from 'react';
import { MenuContext, type MenuContextValue } from './MenuContext';
import { useFilter } from './useFilter';
import { useLastValidMenu } from './useLastValidMenu';
import { useMenuItemsCleaned } from './useMenuItemsCleaned';

/** Only logged: without subscriptions the menu still reflects the member's own changes. */
const onError = (error: unknown) => console.log('MenuContext registration error ', error);

/**
 * Refetches the menu whenever it changes on the server. The member's role or groups may be the cause,
 * so their own record and plugins follow: the screens behind new links admit nobody without them.
 */
function useLiveMenu() {
  const { data: user } = useUser();
  const menu = useMenu();
  const plugins = usePlugins({ type: PluginType.MenuLink });

  const refreshUser = useRefreshUser();
  const refetch = () => Promise.all([menu.refetch(), refreshUser()]);
  const onUpdate = useLiveRefetch(refetch, { isPaused: menu.loading });
  const reloadPlugins = useLiveRefetch(plugins.refetch, { isPaused: plugins.loading });
  const onOwnUpdate = () => {
    onUpdate();
    reloadPlugins();
  };
  useCatchUp(onUpdate);
  useMenuUpdates({ userId: user?.id ?? EVERYBODY, onUpdate: onOwnUpdate, onError });
  useMenuUpdates({ userId: EVERYBODY, onUpdate, onError });
  usePluginUpdates(onOwnUpdate, onError);
}

type OpenCategories = Readonly<Record<string, boolean>>;

/**
 * Which categories are open. The server gives the initial state; after that it is local and
 * survives refetches.
 */
function useOpenCategories(menuItems: MyMenu['menuItems']) {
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

const noFavorites: string[] = [];

/** Provides the menu while the member is signed in, and keeps it up to date. */
export function MenuProvider({ children }: { children: ReactNode }) {
  const loaded = useLastValidMenu();
  useLiveMenu();
  const { active, onChange, ...filter } = useFilter();
  const cleaned = useMenuItemsCleaned({ ...loaded, ...filter, filterActive: active });

  const menu: MenuContextValue = {
    ...cleaned,
    ...useOpenCategories(loaded.menuItems),
    itemsInFavorites: loaded.menuItems[MenuSection.favorites]?.children ?? noFavorites,
    ...filter,
    filterActive: active,
    onFilterChange: onChange,
    shouldScrollIntoViewRef: useRef(false),
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: memoized on the object's values
  const value = useMemo(() => menu, Object.values(menu));
  return <MenuContext value={value}>{children}</MenuContext>;
}
