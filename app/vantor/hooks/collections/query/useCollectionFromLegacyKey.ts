import { skipToken, useQuery } from '@apollo/client/react';
import { GET_COLLECTION_FROM_LEGACY_KEY } from 'app/vantor/gql/src/collections/query/getCollectionFromLegacyKey';

/** The collection, fetched anew on every mount. Skipped while `key` is null. */
export function useCollectionFromLegacyKey({ key }: { key: string | null }) {
  const { loading, error, data, refetch } = useQuery(
    GET_COLLECTION_FROM_LEGACY_KEY,
    key === null ? skipToken : { variables: { key }, fetchPolicy: 'network-only' },
  );
  return { loading, error, data: data?.getCollectionFromLegacyKey, refetch };
}
