import { GET_USERS_BY_IDS } from 'app/vantor/gql/src/users/query/getUsersByIds';
import { useLazyQuery } from 'app/vantor/polyfill';
import { useCallback } from 'react';

/** Fetches members on demand by a comma-separated id string such as "12,45,7". */
export function useUsersByIds() {
  const [run, { loading, error, data }] = useLazyQuery(GET_USERS_BY_IDS);
  const getUsers = useCallback(
    ({ userIds }: { userIds: string }) => run({ variables: { userIds } }),
    [run],
  );
  return { loading, error, data: data?.getUsersInfoByIds, getUsers };
}
