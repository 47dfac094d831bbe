import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { GET_USER_LIST } from 'app/vantor/gql/src/users/query/getUserList';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useCursorPager } from 'app/vantor/hooks/shared/useCursorPager';

const USER_LIST_PAGE_SIZE = 30;

interface Options {
  /** The room's id. */
  id: string | number;
  filters?: { searchValue?: string };
  fetchPolicy?: WatchQueryFetchPolicy;
}

/** The variables of a list's first page, which are also its cache key. */
export const userListVariables = (id: Options['id'], filters: Options['filters'] = {}) => ({
  input: { id: parseId(id), filters, pageSize: USER_LIST_PAGE_SIZE },
});

/** A room's members, paginated. */
export function useUserList({ id, filters, fetchPolicy = 'cache-first' }: Options) {
  const query = useQuery(GET_USER_LIST, {
    variables: userListVariables(id, filters),
    fetchPolicy,
    notifyOnNetworkStatusChange: true,
  });
  const { loading, error } = query;
  const { data, ...pager } = useCursorPager(query, { root: 'getUserList', list: 'userList' });
  return { loading, error, userList: data?.userList, ...pager };
}
