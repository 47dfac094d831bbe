import { GET_USER_LIST } from 'app/vantor/gql/src/users/query/getUserList';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useRevalidatedPages } from 'app/vantor/hooks/shared/useRevalidatedPages';

const USER_LIST_PAGE_SIZE = 30;

interface Options {
  /** The room's id. */
  id: string | number;
  filters?: { searchValue?: string };
}

/** The variables of a list's first page, which are also its cache key. */
export const userListVariables = (id: Options['id'], filters: Options['filters'] = {}) => ({
  input: { id: parseId(id), filters, pageSize: USER_LIST_PAGE_SIZE },
});

/** A room's members, paginated. */
export function useUserList({ id, filters }: Options) {
  const { data, ...pager } = useRevalidatedPages(GET_USER_LIST, {
    variables: userListVariables(id, filters),
    root: 'getUserList',
    list: 'userList',
  });
  return { userList: data?.userList, ...pager };
}
