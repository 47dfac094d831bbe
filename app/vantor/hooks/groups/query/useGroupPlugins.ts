import { GET_GROUP_PLUGINS } from 'app/vantor/gql/src/groups/query/getGroupPlugins';
import { useRevalidatedPages } from 'app/vantor/hooks/shared/useRevalidatedPages';

interface Options {
  groupId: number;
  searchValue?: string;
}

/** The plugins that a group's members are offered, paginated. */
export function useGroupPlugins({ groupId, searchValue }: Options) {
  const { data, ...pager } = useRevalidatedPages(GET_GROUP_PLUGINS, {
    variables: { input: { groupId, searchValue } },
    root: 'getGroupPlugins',
    list: 'plugins',
  });
  return { data: data?.plugins, ...pager };
}
