/*
 * Wraps the lazy query in a function that takes the id as text or number and passes it through
 * `parseId` before the request. `loading` and `error` follow the latest call, while each promise
 * carries its own data.
 */
import type { WatchQueryFetchPolicy } from '@apollo/client';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useLazyQuery } from 'app/vantor/polyfill/useLazyQuery';
import { useCallback } from 'react';
import { MEMBER_PROFILE } from './Profile';

interface Options {
  fetchPolicy?: WatchQueryFetchPolicy;
}

/** Fetches a member's profile on demand; `getMemberProfile` resolves to the query's data. */
export function useLazyMemberProfile({ fetchPolicy = 'cache-first' }: Options = {}) {
  const [run, { loading, error }] = useLazyQuery(MEMBER_PROFILE, { fetchPolicy });
  const getMemberProfile = useCallback(
    ({ userId }: { userId: string | number }) => run({ variables: { userId: parseId(userId) } }),
    [run],
  );
  return { getMemberProfile, loading, error };
}
