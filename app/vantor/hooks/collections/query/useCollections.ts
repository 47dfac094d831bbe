import { useQuery } from '@apollo/client/react';
import { GET_COLLECTIONS } from 'app/vantor/gql/src/collections/query/getCollections';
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
