import { skipToken, useQuery } from '@apollo/client/react';
import { GET_COLLECTION_FROM_ID } from 'app/vantor/gql/src/collections/query/getCollectionFromId';

/** The collection, fetched anew on every mount. Skipped while `id` is null. */
export function useCollectionFromId({ id }: { id: number | null }) {
  const { loading, error, data, refetch } = useQuery(
    GET_COLLECTION_FROM_ID,
    id === null ? skipToken : { variables: { id }, fetchPolicy: 'network-only' },
  );
  return { loading, error, data: data?.getCollectionFromId, refetch };
}
