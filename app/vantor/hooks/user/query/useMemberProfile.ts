import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { MEMBER_PROFILE } from './Profile';

/** A member's profile. */
export function useMemberProfile(userId: string | number, fetchPolicy?: WatchQueryFetchPolicy) {
  const { loading, error, data, refetch } = useQuery(MEMBER_PROFILE, {
    variables: { userId: parseId(userId) },
    fetchPolicy,
  });
  return { loading, error, data: data?.getMemberProfile, refetch };
}
