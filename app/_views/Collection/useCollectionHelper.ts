import type { ViewedCollection } from 'app/vantor/hooks/collections/Collection';
import { useCollectionFromId } from 'app/vantor/hooks/collections/query/useCollectionFromId';
import { useCollectionFromLegacyKey } from 'app/vantor/hooks/collections/query/useCollectionFromLegacyKey';
import { useMenu } from 'app/vantor/hooks/menu/query/useMenu';
import { useMenuUpdates } from 'app/vantor/hooks/menu/subscriptions/useMenuUpdates';
import { parseOptionalId } from 'app/vantor/hooks/shared/parseId';
import { useLiveRefetch } from 'app/vantor/hooks/shared/useLiveRefetch';
import { resolveItems } from './resolveItems';

const EVERYBODY = 0;

/** Finds a collection by its id, its legacy key or its menu item, and resolves its tiles. */
export function useCollectionHelper(collectionName: string) {
  const id = parseOptionalId(collectionName);
  const byId = useCollectionFromId({ id });
  const byKey = useCollectionFromLegacyKey({ key: id === null ? collectionName : null });
  const menu = useMenu();

  const lookup = id === null ? byKey : byId;
  // A change to a collection updates everybody's menu.
  const onUpdate = useLiveRefetch(lookup.refetch, { isPaused: lookup.loading });
  useMenuUpdates({ userId: EVERYBODY, onUpdate });
  const menuItems = menu.data?.menuItems ?? {};
  const data: ViewedCollection | undefined =
    lookup.data ?? (id === null ? menuItems[collectionName] : undefined);
  // Without the menu every collection would look empty.
  const { loading, error, refetch } = menu.data ? lookup : menu;
  return { data, items: resolveItems(data ?? {}, menuItems), loading, error, refetch };
}
