import { parseOptionalId } from 'app/vantor/hooks/shared/parseId';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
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

/** Returns a function that fetches a profile as it is now. */
export function useFetchMemberProfile() {
  const fetchProfile = useFetchLatest(MEMBER_PROFILE);
  return async (userId: number) => (await fetchProfile({ userId }))?.getMemberProfile;
}
