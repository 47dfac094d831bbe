import { GET_COLLECTIONS } from 'app/vantor/gql/src/collections/query/getCollections';
import { useMenuUpdates } from 'app/vantor/hooks/menu/subscriptions/useMenuUpdates';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useLiveRefetch } from 'app/vantor/hooks/shared/useLiveRefetch';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';
import type { EditableCollection } from '../Collection';

const EVERYBODY = 0;
const none: EditableCollection[] = [];

/** All collections; empty until loaded. A change to one updates everybody's menu. */
export function useCollections() {
  const { loading, error, data, refetch } = useRevalidatedQuery(GET_COLLECTIONS);
  const onUpdate = useLiveRefetch(refetch, { isPaused: loading });
  useMenuUpdates({ userId: EVERYBODY, onUpdate });
  const collections: EditableCollection[] | undefined = data?.getCollections;
  return { loading, error, data: collections ?? none, refetch };
}

/** Returns a function that fetches one collection as it is now. */
export function useFetchCollection() {
  const fetchAll = useFetchLatest(GET_COLLECTIONS);
  return async (collectionId: EditableCollection['id']) => {
    const collections: EditableCollection[] | undefined = (await fetchAll({}))?.getCollections;
    return collections?.find(({ id }) => id === collectionId);
  };
}
