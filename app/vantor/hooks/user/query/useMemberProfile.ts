import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';
import { MEMBER_PROFILE } from './Profile';

/** A member's profile. */
export function useMemberProfile(
  userId: string | number,
  fetchPolicy?: 'cache-first' | 'network-only',
) {
  const { loading, error, data, refetch } = useRevalidatedQuery(MEMBER_PROFILE, {
    variables: { userId: parseId(userId) },
    fetchPolicy,
  });
  return { loading, error, data: data?.getMemberProfile, refetch };
}
