import { GET_USER_POLICIES } from 'app/vantor/gql/src/dashboards/query/getUserPolicies';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';

interface UserPolicy {
  postId?: number;
  id?: number;
  name: string;
  completed: boolean;
}

/** A room's policies, with whether this member has accepted each. */
export function useUserPolicies({ roomId, userId }: { roomId: string | number; userId: number }) {
  const { loading, error, data, refetch } = useRevalidatedQuery(GET_USER_POLICIES, {
    variables: { input: { roomId: parseId(roomId), userId } },
    fetchPolicy: 'network-only',
  });
  return { loading, error, refetch, data: (data?.getUserPolicies ?? []) as UserPolicy[] };
}
