import { GET_GROUP_ROOMS } from 'app/vantor/gql/src/groups/query/getGroupRooms';
import { useRevalidatedPages } from 'app/vantor/hooks/shared/useRevalidatedPages';

interface Options {
  groupId: number;
  searchValue?: string;
}

/** The rooms that a group is linked to, paginated. */
export function useGroupRooms({ groupId, searchValue }: Options) {
  const { data, ...pager } = useRevalidatedPages(GET_GROUP_ROOMS, {
    variables: { input: { groupId, searchValue } },
    root: 'getGroupRooms',
    list: 'rooms',
  });
  return { data: data?.rooms, ...pager };
}
