import { GET_GROUP } from 'app/vantor/gql/src/groups/query/getGroup';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';
import type { Group } from './Group';

export function useGroup({ id }: { id: number }) {
  const { loading, error, data, refetch } = useRevalidatedQuery(GET_GROUP, { variables: { id } });
  return { loading, error, data: data?.getGroup as Group | undefined, refetch };
}

/** Returns a function that fetches a group as it is now. */
export function useFetchGroup() {
  const fetchGroup = useFetchLatest(GET_GROUP);
  return async (id: number) => (await fetchGroup({ id }))?.getGroup as Group | undefined;
}
