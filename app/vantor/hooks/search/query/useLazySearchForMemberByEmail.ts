import type { WatchQueryFetchPolicy } from '@apollo/client';
import { SEARCH_FOR_MEMBER_BY_EMAIL } from 'app/vantor/gql/src/search/query/searchForMemberByEmail';
import { useLazyQuery } from 'app/vantor/polyfill/useLazyQuery';
import { useCallback } from 'react';

/** Looks up the member who has an email address, if any. */
export function useLazySearchForMemberByEmail(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const [run, { loading, error, data }] = useLazyQuery(SEARCH_FOR_MEMBER_BY_EMAIL, { fetchPolicy });
  const searchForMemberByEmail = useCallback(
    (email: string) => run({ variables: { email } }),
    [run],
  );
  return {
    searchForMemberByEmail,
    loading,
    error,
    data: data?.searchForMemberByEmail ?? undefined,
  };
}
