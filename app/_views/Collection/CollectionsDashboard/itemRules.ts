import type { CollectionConfig, CollectionItem } from 'app/vantor/hooks/collections/Collection';
import type { MenuItem } from 'app/vantor/hooks/menu/MyMenu';

const MENU_LINKS_TO_IGNORE = ['default', 'collection', 'chat'];
/** A link leads to a room if its URL contains one of these. */
const ROOM_TYPES = ['room', 'rooms', 'loop', 'loops'];

type ItemSettings = Pick<CollectionConfig, 'items' | 'globalHideFolders'>;

const isRoom = ({ type }: CollectionItem) => type === 'room';

export const isOffered = ({ linkFormType = '' }: MenuItem) =>
  !MENU_LINKS_TO_IGNORE.includes(linkFormType);

/** The ids of plugin links contain "pl". */
export const mayHaveFolders = ({ id }: MenuItem) => !id.includes('pl');

/**
 * One item per link, in that order. Existing items keep their settings, and those that the editor
 * can't see also their place.
 */
export function withLinks(
  { items, globalHideFolders = false }: ItemSettings,
  links: Pick<MenuItem, 'id' | 'href'>[],
  visibleLinks: Record<string, unknown>,
): ItemSettings {
  const newItem = (itemId: string, href = ''): CollectionItem =>
    ROOM_TYPES.some((type) => href.includes(type))
      ? { itemId, type: 'room', hideFolders: globalHideFolders }
      : { itemId, type: 'link', hideFolders: null };
  const chosen = links.map(
    ({ id, href }) => items.find(({ itemId }) => itemId === id) ?? newItem(id, href),
  );
  items.forEach((item, index) => {
    if (item.itemId in visibleLinks) return;
    const before = items.slice(0, index).findLast((one) => chosen.includes(one));
    chosen.splice(before ? chosen.indexOf(before) + 1 : 0, 0, item);
  });
  return { items: chosen };
}

/** Sets the global flag, and with it that of every room. */
export const withAllFoldersHidden = (
  { items }: ItemSettings,
  hideFolders: boolean,
): ItemSettings => ({
  globalHideFolders: hideFolders,
  items: items.map((item) => (isRoom(item) ? { ...item, hideFolders } : item)),
});

/** Sets one item's flag. The global flag follows once every room hides its folders. */
export function withFoldersHidden(
  settings: ItemSettings,
  itemId: string,
  hideFolders: boolean,
): ItemSettings {
  const items = settings.items.map((item) =>
    item.itemId === itemId ? { ...item, hideFolders } : item,
  );
  const areAllHidden = items.filter(isRoom).every((item) => item.hideFolders);
  return {
    items,
    globalHideFolders: hideFolders && (areAllHidden || Boolean(settings.globalHideFolders)),
  };
}
