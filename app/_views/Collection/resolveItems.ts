import { CollectionLinkType, type ResolvedItem } from 'app/_components/Collection/ResolvedItem';
import type { SvgIcon } from 'app/_components/Icon/svgIcon';
import type { ViewedCollection } from 'app/vantor/hooks/collections/Collection';
import type { MenuItem } from 'app/vantor/hooks/menu/MyMenu';

/** The designed icon, or else one made from an older entry's icon name. */
export function iconOf({ svgIcon, iconName }: ViewedCollection): SvgIcon | null {
  if (svgIcon?.name) return svgIcon;
  return iconName ? { name: iconName } : null;
}

/** The collection's tiles. Items that the member's menu lacks are left out. */
export function resolveItems(
  { config }: ViewedCollection,
  menuItems: Partial<Record<string, MenuItem>>,
): ResolvedItem[] {
  return (config?.items ?? []).flatMap(({ id, hideFolders }) => {
    const link = menuItems[id];
    if (!link) return [];
    const { value: name = '', iconUrl, href, linkFormType } = link;
    const isPlain = hideFolders || config?.globalHideFolders || linkFormType === 'plugin';
    const linkType = isPlain ? CollectionLinkType.link : CollectionLinkType.room;
    return { id, name, iconUrl, svgIcon: iconOf(link), href, linkType };
  });
}
