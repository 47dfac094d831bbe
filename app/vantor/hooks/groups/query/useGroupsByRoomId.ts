import { GET_GROUPS_BY_ROOM_ID } from 'app/vantor/gql/src/groups/query/getGroupsByRoomId';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useRevalidatedPages } from 'app/vantor/hooks/shared/useRevalidatedPages';

interface Options {
  roomId: string | number;
  searchValue?: string;
  fetchPolicy?: 'cache-first';
}

/** The groups linked to a room, paginated. */
export function useGroupsByRoomId({ roomId, searchValue = '', fetchPolicy }: Options) {
  const { data, ...pager } = useRevalidatedPages(GET_GROUPS_BY_ROOM_ID, {
    variables: { input: { searchValue, roomId: parseId(roomId) } },
    fetchPolicy,
    root: 'getGroupsByRoomId',
    list: 'groups',
  });
  return { data: data?.groups, ...pager };
}
