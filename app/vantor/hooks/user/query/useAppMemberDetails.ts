import type { GetAppMemberDetailsQuery } from 'app/vantor/gql/generated/operations';
import { GET_APP_MEMBER_DETAILS } from 'app/vantor/gql/src/users/query/getAppMemberDetails';
import { useLastData } from 'app/vantor/hooks/shared/useLastData';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';
import { useMemo } from 'react';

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
    refetch,
  } = useRevalidatedQuery(GET_APP_MEMBER_DETAILS, {
    variables: { input: { searchValue, cursor: { page: cursor }, take } },
  });
  const page = response?.getAppMemberDetails;
  const { totalMembers = 0 } = useLastData(response)?.getAppMemberDetails ?? {};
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
