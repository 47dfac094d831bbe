import { useApolloClient, useQuery } from '@apollo/client/react';
import type { GetAppMemberDetailsQuery } from 'app/vantor/gql/generated/operations';
import { GET_APP_MEMBER_DETAILS } from 'app/vantor/gql/src/users/query/getAppMemberDetails';
import { useEffect, useMemo } from 'react';

export type AppMemberDetailsRow =
  GetAppMemberDetailsQuery['getAppMemberDetails']['memberDetails'][number];

interface Options {
  searchValue?: string;
  /** The previous page's `cursor`; 0 for the first page. */
  cursor?: number;
  take?: number;
}

/** One page of the administrators' table of all members. */
export function useAppMemberDetails({ searchValue = '', cursor = 0, take }: Options) {
  const {
    loading,
    error,
    data: response,
    previousData,
    refetch,
  } = useQuery(GET_APP_MEMBER_DETAILS, {
    variables: { input: { searchValue, cursor: { page: cursor }, take } },
  });
  // Nothing tells us when members change, so the table loads anew when it is opened again.
  const { cache } = useApolloClient();
  useEffect(
    () => () => void cache.evict({ id: 'ROOT_QUERY', fieldName: 'getAppMemberDetails' }),
    [cache],
  );

  const page = response?.getAppMemberDetails;
  const { totalMembers = 0 } = (response ?? previousData)?.getAppMemberDetails ?? {};
  const data = useMemo(
    () => ({
      appMemberDetails: page?.memberDetails ?? [],
      /** How many members match; the last known number while another page loads. */
      totalMembers,
      /** Leads to the next page. */
      cursor: page?.cursor.page,
    }),
    [page, totalMembers],
  );
  return { loading, error, data, refetch };
}
