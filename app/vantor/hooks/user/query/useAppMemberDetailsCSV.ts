import { GET_APP_MEMBER_DETAILS_CSV } from 'app/vantor/gql/src/users/query/getAppMemberDetailsCSV';
import { useLazyQuery } from 'app/vantor/polyfill';
import { useCallback } from 'react';

/** Has the server mail the table of all members. Every call sends a mail. */
export function useAppMemberDetailsCSV() {
  const [run, { data, loading, error }] = useLazyQuery(GET_APP_MEMBER_DETAILS_CSV, {
    fetchPolicy: 'network-only',
  });
  const getAppMemberDetailsCSV = useCallback(
    ({ email }: { email: string }) => run({ variables: { email } }),
    [run],
  );
  return { data, loading, error, getAppMemberDetailsCSV };
}
