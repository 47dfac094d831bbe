import { useQuery } from '@apollo/client/react';
import { GET_COLLECTIONS } from 'app/vantor/gql/src/collections/query/getCollections';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import type { EditableCollection } from '../Collection';

const none: EditableCollection[] = [];

/** All collections. The list stays during a refetch and after a failed one, so open forms survive. */
export function useCollections() {
  const { loading, error, data, previousData, refetch } = useQuery(GET_COLLECTIONS, {
    fetchPolicy: 'network-only',
  });
  const list: EditableCollection[] | undefined = (data ?? previousData)?.getCollections;
  return { loading: loading && !list, error, data: list ?? none, refetch };
}

/** Returns a function that fetches one collection as it is now. */
export function useFetchCollection() {
  const fetchAll = useFetchLatest(GET_COLLECTIONS);
  return async (collectionId: EditableCollection['id']) => {
    const collections: EditableCollection[] | undefined = (await fetchAll({}))?.getCollections;
    return collections?.find(({ id }) => id === collectionId);
  };
}
