import type { WatchQueryFetchPolicy } from '@apollo/client';
import type { GetRoomListQueryVariables } from 'app/vantor/gql/generated/operations';
import { GET_ROOM_LIST } from 'app/vantor/gql/src/rooms/query/getRoomList';
import type { Position } from 'app/vantor/hooks/shared/laterPages';
import { parseOptionalId } from 'app/vantor/hooks/shared/parseId';
import { useCursorPager } from 'app/vantor/hooks/shared/useCursorPager';
import { useQuery } from 'app/vantor/polyfill/useQuery';

export const RoomListType = {
  completedCourses: 'completedCourses',
  sharedChats: 'sharedChats',
} as const;
export type RoomListType = keyof typeof RoomListType;

const ROOM_LIST_PAGE_SIZE = 30;

interface RoomListRequest {
  /** The member whose rooms these are. */
  userId: string | number;
  /** Empty or absent for the rooms that the member belongs to. */
  type?: RoomListType | '';
  /** Applies to the first page only. */
  pageSize?: number;
}

const variablesAt = (
  { input }: GetRoomListQueryVariables,
  cursor: Position,
): GetRoomListQueryVariables => ({
  input: {
    ...input,
    pageSize: ROOM_LIST_PAGE_SIZE,
    cursor,
  },
});

/** A paginated list of a member's shared chats or completed courses. */
export function useRoomList(
  { userId, type, pageSize }: RoomListRequest,
  fetchPolicy: WatchQueryFetchPolicy = 'cache-first',
) {
  const query = useQuery(GET_ROOM_LIST, {
    variables: {
      input: { id: parseOptionalId(userId), type, pageSize: pageSize || ROOM_LIST_PAGE_SIZE },
    },
    fetchPolicy,
    notifyOnNetworkStatusChange: true,
  });
  const { loading, error } = query;
  const { data, ...pager } = useCursorPager(query, {
    root: 'getRoomList',
    list: 'roomList',
    variablesAt,
  });
  return { loading, error, roomList: data?.roomList, ...pager };
}
