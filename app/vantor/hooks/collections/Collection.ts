import type { SvgIconType } from 'app/types/generated/schemaEnums';
import type { GetCollectionsQuery } from 'app/vantor/gql/generated/operations';
import type { MenuItem } from 'app/vantor/hooks/menu/MyMenu';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';

type StoredConfig = GetCollectionsQuery['getCollections'][number]['config'];

/** A member or group as the server sends it, or as a picker reports it. */
export type AudienceEntry =
  StoredConfig['usersAllowed'][number] | StoredConfig['groupsAllowed'][number] | SearchEntity;

export interface CollectionItem {
  /** The id of a menu link. */
  itemId: string;
  /** "room" or "link". */
  type: string;
  hideFolders?: boolean | null;
}

export interface CollectionConfig {
  showToAll?: boolean;
  usersAllowed?: AudienceEntry[];
  usersBlacklist?: AudienceEntry[];
  groupsAllowed?: AudienceEntry[];
  groupsBlacklist?: AudienceEntry[];
  globalHideFolders?: boolean;
  items: CollectionItem[];
}

interface CollectionIcon {
  name: string | null;
  type?: SvgIconType | null;
  color?: string | null;
  secondaryColor?: string | null;
  backgroundColor?: string | null;
  spin?: boolean | null;
}

/** A collection in the administrators' list. Until it is saved, its id is a UUID. */
export interface EditableCollection {
  id: number | string;
  /** The name. */
  value?: string;
  iconUrl?: string | null;
  svgIcon?: CollectionIcon | null;
  href?: string;
  config: CollectionConfig;
}

/** What a collection's page shows: a stored collection, or an old one that is a menu item. */
export interface ViewedCollection extends Pick<MenuItem, 'value' | 'iconName' | 'iconUrl'> {
  svgIcon?: CollectionIcon | null;
  config?: {
    globalHideFolders?: boolean;
    items?: { id: string; hideFolders?: boolean | null }[];
  };
}
