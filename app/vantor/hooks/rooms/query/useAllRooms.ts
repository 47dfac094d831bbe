import { useQuery } from '@apollo/client/react';
import type { GetAllRoomsQuery } from 'app/vantor/gql/generated/operations';
import { GET_ALL_ROOMS } from 'app/vantor/gql/src/rooms/query/getAllRooms';
import { RoomVisibility } from './useRooms';

const none: GetAllRoomsQuery['getAllRooms'] = [];

/** Summaries of all the organisation's rooms, for administrators. Fetched anew on mount. */
export function useAllRooms(visibility: RoomVisibility = RoomVisibility.publicPrivate) {
  const { loading, error, data, refetch } = useQuery(GET_ALL_ROOMS, {
    variables: { visibility },
    fetchPolicy: 'network-only',
  });
  return { loading, error, refetch, data: data?.getAllRooms ?? none };
}
