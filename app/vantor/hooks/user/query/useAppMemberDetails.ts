import { useQuery } from '@apollo/client/react';
import { GET_APP_MEMBER_DETAILS } from 'app/vantor/gql/src/users/query/getAppMemberDetails';
import { useMemo } from 'react';

interface Options {
  searchValue?: string;
  /** The page number, from 0. */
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
  } = useQuery(GET_APP_MEMBER_DETAILS, {
    variables: { input: { searchValue, cursor: { page: cursor }, take } },
  });
  const page = response?.getAppMemberDetails;
  const data = useMemo(
    () => ({ appMemberDetails: page?.memberDetails ?? [], totalMembers: page?.totalMembers ?? 0 }),
    [page],
  );
  return { loading, error, data, refetch };
}
