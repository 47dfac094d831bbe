import { GET_COLLECTION_FROM_ID } from 'app/vantor/gql/src/collections/query/getCollectionFromId';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';

/** The collection, fetched anew on every mount. Skipped while `id` is null. */
export function useCollectionFromId({ id }: { id: number | null }) {
  const { loading, error, data, refetch } = useRevalidatedQuery(GET_COLLECTION_FROM_ID, {
    variables: { id: id ?? 0 },
    skip: id === null,
    fetchPolicy: 'network-only',
  });
  return { loading, error, data: data?.getCollectionFromId, refetch };
}
