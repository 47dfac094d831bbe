import { useMemo } from 'react';
import { useMenu } from './useMenu';

/** The links of the menu, in a row and by id, wherever they stand in it. */
export function useAllMenuLinks() {
  const { loading, error, data: menu } = useMenu();
  const data = useMemo(() => {
    const menuLinks = Object.values(menu?.menuItems ?? {}).filter(
      ({ __typename }) => __typename === 'Link',
    );
    return {
      menuLinks,
      menuLinksMap: Object.fromEntries(menuLinks.map((link) => [link.id, link])),
    };
  }, [menu]);
  return { loading, error, data };
}
