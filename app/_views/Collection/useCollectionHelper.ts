import type { ViewedCollection } from 'app/vantor/hooks/collections/Collection';
import { useCollectionFromId } from 'app/vantor/hooks/collections/query/useCollectionFromId';
import { useCollectionFromLegacyKey } from 'app/vantor/hooks/collections/query/useCollectionFromLegacyKey';
import { useLiveCollections } from 'app/vantor/hooks/collections/useLiveCollections';
import { useMenu } from 'app/vantor/hooks/menu/query/useMenu';
import { parseOptionalId } from 'app/vantor/hooks/shared/parseId';
import { resolveItems } from './resolveItems';

/** Finds a collection by its id, its legacy key or its menu item, and resolves its tiles. */
export function useCollectionHelper(collectionName: string) {
  const id = parseOptionalId(collectionName);
  const byId = useCollectionFromId({ id });
  const byKey = useCollectionFromLegacyKey({ key: id === null ? collectionName : null });
  const menu = useMenu();

  const lookup = id === null ? byKey : byId;
  useLiveCollections(lookup);
  const menuItems = menu.data?.menuItems ?? {};
  // For an old collection that is only in the menu, some servers answer with an empty record.
  const data: ViewedCollection | undefined =
    lookup.data?.id || id !== null ? (lookup.data ?? undefined) : menuItems[collectionName];
  // Without the menu every collection would look empty.
  const { loading, error, refetch } = menu.data ? lookup : menu;
  return { data, items: resolveItems(data ?? {}, menuItems), loading, error, refetch };
}
