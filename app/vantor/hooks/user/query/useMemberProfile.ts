import { parseOptionalId } from 'app/vantor/hooks/shared/parseId';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';
import { MEMBER_PROFILE } from './Profile';

const NOBODY = 0;

/** A member's profile. In a URL, the id may be any text. */
export function useMemberProfile(
  userId: string | number,
  fetchPolicy?: 'cache-first' | 'network-only',
) {
  const { loading, error, data, refetch } = useRevalidatedQuery(MEMBER_PROFILE, {
    variables: { userId: parseOptionalId(userId) ?? NOBODY },
    fetchPolicy,
  });
  return { loading, error, data: data?.getMemberProfile, refetch };
}
