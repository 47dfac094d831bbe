import { useQuery } from '@apollo/client/react';
import { GET_GROUPS_BY_ROOM_ID } from 'app/vantor/gql/src/groups/query/getGroupsByRoomId';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useCursorPager } from 'app/vantor/hooks/shared/useCursorPager';

interface Options {
  roomId: string | number;
  searchValue?: string;
}

/** The groups linked to a room, paginated. */
export function useGroupsByRoomId({ roomId, searchValue = '' }: Options) {
  const query = useQuery(GET_GROUPS_BY_ROOM_ID, {
    variables: { input: { searchValue, roomId: parseId(roomId) } },
    notifyOnNetworkStatusChange: true,
  });
  const { loading, error } = query;
  const { data, ...pager } = useCursorPager(query, { root: 'getGroupsByRoomId', list: 'groups' });
  return { loading, error, data: data?.groups, ...pager };
}
