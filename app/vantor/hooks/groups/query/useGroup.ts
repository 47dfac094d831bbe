import { useQuery } from '@apollo/client/react';
import { GET_GROUP } from 'app/vantor/gql/src/groups/query/getGroup';
import type { Group } from './Group';

export function useGroup({ id }: { id: number }) {
  const { loading, error, data, refetch } = useQuery(GET_GROUP, { variables: { id } });
  return { loading, error, data: data?.getGroup as Group | undefined, refetch };
}
