/*
 * Keeps the working copy of one collection while its form is open and hands it to the controls
 * below through a React context. The stored collection is first normalised, so that its four
 * audience lists hold picker entries, and then goes to `useEditedRecord`, which supplies the
 * fields and the functions to edit and save them. A refresh normalises the fetched collection in
 * the same way, so that both have the same shape.
 */
import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import type {
  AudienceEntry,
  CollectionConfig,
  EditableCollection,
} from 'app/vantor/hooks/collections/Collection';
import { useFetchCollection } from 'app/vantor/hooks/collections/query/useCollections';
import { getSearchUserOrUserGroupEntity } from 'app/vantor/hooks/search/searchEntities';
import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';

/** As the pickers report members and groups, so that stored and edited lists can be merged. */
export const toEntities = (entries: AudienceEntry[] = []) =>
  entries.flatMap((entry) =>
    'label' in entry ? entry : (getSearchUserOrUserGroupEntity(entry) ?? []),
  );

function fieldsOf(collection: EditableCollection): EditableCollection {
  const { config } = collection;
  return {
    ...collection,
    config: {
      ...config,
      usersAllowed: toEntities(config.usersAllowed),
      usersBlacklist: toEntities(config.usersBlacklist),
      groupsAllowed: toEntities(config.groupsAllowed),
      groupsBlacklist: toEntities(config.groupsBlacklist),
    },
  };
}

function useEditedCollection(collection: EditableCollection) {
  // Starts as the collection's own id and can be replaced through `editInstead`; the record's name
  // and the refresh then go by the new id.
  const [id, setId] = useState(collection.id);
  const fetchCollection = useFetchCollection();
  // Memoised because `fieldsOf` builds new objects on every call.
  const stored = useMemo(() => fieldsOf(collection), [collection]);
  const { fields, edit, save, isSaving } = useEditedRecord(stored, {
    name: `collection ${typeof id === 'number' ? id : 'new'}`,
    editInstead: setId,
    refresh: async () => {
      const latest = typeof id === 'number' ? await fetchCollection(id) : undefined;
      return latest && fieldsOf(latest);
    },
  });
  // Merges into the current config, so changing one setting keeps the others; a list in `changes`
  // replaces the old list whole.
  const editConfig = (changes: Partial<CollectionConfig>) =>
    edit(({ config }) => ({ config: { ...config, ...changes } }));
  return { collection: fields, edit, editConfig, save, isSaving };
}

const CollectionSettingsContext = createContext<ReturnType<typeof useEditedCollection> | null>(
  null,
);

interface ProviderProps {
  collection: EditableCollection;
  children: ReactNode;
}

/** Holds the fields of an open form. */
export function CollectionSettingsContextProvider({ collection, children }: ProviderProps) {
  const value = useEditedCollection(collection);
  return <CollectionSettingsContext value={value}>{children}</CollectionSettingsContext>;
}

export function useCollectionSettingsContext() {
  const value = useContext(CollectionSettingsContext);
  if (!value) throw new Error('CollectionSettingsContextProvider is missing above this component');
  return value;
}
