/*
 * Fetches several members per call. `getUsers` resolves to that call's own data, still under
 * `getUsersInfoByIds`, while the returned `data` is unwrapped and follows the latest call. When
 * calls overlap, only the promise ties an answer to its ids.
 */
import type { TypedDocumentNode } from '@apollo/client';
import type { GetUsersInfoByIdsQueryVariables } from 'app/vantor/gql/generated/operations';
import { GET_USERS_BY_IDS } from 'app/vantor/gql/src/users/query/getUsersByIds';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { useLazyQuery } from 'app/vantor/polyfill/useLazyQuery';
import { useCallback } from 'react';

/** The cache parses the entities' data. */
export const USERS_BY_IDS = GET_USERS_BY_IDS as TypedDocumentNode<
  { getUsersInfoByIds: SearchEntity[] },
  GetUsersInfoByIdsQueryVariables
>;

/** Fetches members on demand by a comma-separated id string such as "12,45,7". */
export function useUsersByIds() {
  const [run, { loading, error, data }] = useLazyQuery(USERS_BY_IDS);
  // Changes only when `run` does, so effects can depend on it.
  const getUsers = useCallback(
    ({ userIds }: { userIds: string }) => run({ variables: { userIds } }),
    [run],
  );
  return { loading, error, data: data?.getUsersInfoByIds, getUsers };
}
