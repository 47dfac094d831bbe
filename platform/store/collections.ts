import type { SvgIcon } from './badges';
import { isAdministrator, type Member } from './members';

export interface CollectionItem {
  /** The id of a menu link. */
  itemId: string;
  type: string;
  hideFolders: boolean | null;
}

export interface CollectionConfig {
  showToAll: boolean;
  usersAllowed: number[];
  usersBlacklist: number[];
  groupsAllowed: number[];
  groupsBlacklist: number[];
  globalHideFolders: boolean;
  items: CollectionItem[];
}

export interface Collection {
  id: number;
  value: string;
  iconUrl: string | null;
  svgIcon: SvgIcon | null;
  /** Its key from the time when collections were menu items. */
  legacyKey?: string;
  config: CollectionConfig;
}

export const defaultConfig = (): CollectionConfig => ({
  showToAll: false,
  usersAllowed: [],
  usersBlacklist: [],
  groupsAllowed: [],
  groupsBlacklist: [],
  globalHideFolders: false,
  items: [],
});

export const collectionHref = ({ id }: Collection) => `/collection/${id}`;

/** Whether the member is in the collection's audience. An exception wins over a permission. */
export function isShownTo({ config }: Collection, { id, groupIds }: Member): boolean {
  const isIn = (users: number[], groups: number[]) =>
    users.includes(id) || groups.some((groupId) => groupIds.includes(groupId));
  return (
    config.showToAll ||
    (isIn(config.usersAllowed, config.groupsAllowed) &&
      !isIn(config.usersBlacklist, config.groupsBlacklist))
  );
}

/** Administrators may open every collection, though their menu lists only those shown to them. */
export const maySeeCollection = (collection: Collection, member: Member) =>
  isAdministrator(member) || isShownTo(collection, member);
