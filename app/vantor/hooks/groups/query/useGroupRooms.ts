import { useQuery } from '@apollo/client/react';
import { GET_GROUP_ROOMS } from 'app/vantor/gql/src/groups/query/getGroupRooms';
import { useCursorPager } from 'app/vantor/hooks/shared/useCursorPager';

interface Options {
  groupId: number;
  searchValue?: string;
}

/** The rooms that a group is linked to, paginated. */
export function useGroupRooms({ groupId, searchValue }: Options) {
  const query = useQuery(GET_GROUP_ROOMS, {
    variables: { input: { groupId, searchValue } },
    notifyOnNetworkStatusChange: true,
  });
  const { loading, error } = query;
  const { data, ...pager } = useCursorPager(query, { root: 'getGroupRooms', list: 'rooms' });
  return { loading, error, data: data?.rooms, ...pager };
}
