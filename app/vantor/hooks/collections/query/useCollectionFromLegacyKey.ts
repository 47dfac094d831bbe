import { GET_COLLECTION_FROM_LEGACY_KEY } from 'app/vantor/gql/src/collections/query/getCollectionFromLegacyKey';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';

/** The collection, fetched anew on every mount. Skipped while `key` is null. */
export function useCollectionFromLegacyKey({ key }: { key: string | null }) {
  const { loading, error, data, refetch } = useRevalidatedQuery(GET_COLLECTION_FROM_LEGACY_KEY, {
    variables: { key: key ?? '' },
    skip: key === null,
    fetchPolicy: 'network-only',
  });
  return { loading, error, data: data?.getCollectionFromLegacyKey, refetch };
}
