import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { GET_MEMBER_PROFILE } from 'app/vantor/gql/src/users/query/getMemberProfile';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import type { Profile } from './Profile';

/** A member's profile. */
export function useMemberProfile(userId: string | number, fetchPolicy?: WatchQueryFetchPolicy) {
  const { loading, error, data } = useQuery(GET_MEMBER_PROFILE, {
    variables: { userId: parseId(userId) },
    fetchPolicy,
  });
  return { loading, error, data: data?.getMemberProfile as Profile | undefined };
}
