import type { GetAllRoomsQuery } from 'app/vantor/gql/generated/operations';
import { GET_ALL_ROOMS } from 'app/vantor/gql/src/rooms/query/getAllRooms';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';
import { RoomVisibility } from './useRooms';

const none: GetAllRoomsQuery['getAllRooms'] = [];

/** Summaries of all the organisation's rooms, for administrators. */
export function useAllRooms(visibility: RoomVisibility = RoomVisibility.publicPrivate) {
  const { loading, error, data, refetch } = useRevalidatedQuery(GET_ALL_ROOMS, {
    variables: { visibility },
  });
  return { loading, error, refetch, data: data?.getAllRooms ?? none };
}
