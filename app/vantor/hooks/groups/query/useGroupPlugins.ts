import { useQuery } from '@apollo/client/react';
import { GET_GROUP_PLUGINS } from 'app/vantor/gql/src/groups/query/getGroupPlugins';
import { useCursorPager } from 'app/vantor/hooks/shared/useCursorPager';

interface Options {
  groupId: number;
  searchValue?: string;
}

/** The plugins that a group's members are offered, paginated. */
export function useGroupPlugins({ groupId, searchValue }: Options) {
  const query = useQuery(GET_GROUP_PLUGINS, {
    variables: { input: { groupId, searchValue } },
    notifyOnNetworkStatusChange: true,
  });
  const { loading, error } = query;
  const { data, ...pager } = useCursorPager(query, { root: 'getGroupPlugins', list: 'plugins' });
  return { loading, error, data: data?.plugins, ...pager };
}
