import { recordOf } from 'app/_helpers/recordOf';
import { useMemo } from 'react';
import { useMenu } from './useMenu';

/** All menu links at any depth, as a flat array and as a map by id. */
export function useAllMenuLinks() {
  const { loading, error, data: menu } = useMenu();
  const data = useMemo(() => {
    const menuLinks = Object.values(menu?.menuItems ?? {}).filter(
      ({ __typename }) => __typename === 'Link',
    );
    return {
      menuLinks,
      menuLinksMap: recordOf(menuLinks.map((link) => [link.id, link])),
    };
  }, [menu]);
  return { loading, error, data };
}
