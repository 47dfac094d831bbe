import { GET_COLLECTIONS } from 'app/vantor/gql/src/collections/query/getCollections';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';
import type { EditableCollection } from '../Collection';
import { useLiveCollections } from '../useLiveCollections';

const none: EditableCollection[] = [];

/** All collections; empty until loaded. */
export function useCollections() {
  const { loading, error, data, refetch } = useRevalidatedQuery(GET_COLLECTIONS);
  useLiveCollections({ refetch, loading });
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
