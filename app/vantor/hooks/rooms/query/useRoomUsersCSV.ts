import { GET_ROOM_USERS_CSV } from 'app/vantor/gql/src/rooms/query/getRoomUsersCSV';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useLazyQuery } from 'app/vantor/polyfill';
import { useCallback } from 'react';

/** The address of a file with a room's members, as they are at each call. */
export function useRoomUsersCSV() {
  const [run, { loading, error, data }] = useLazyQuery(GET_ROOM_USERS_CSV, {
    fetchPolicy: 'network-only',
  });
  const getRoomUsersCSV = useCallback(
    ({ roomId }: { roomId: string | number }) => run({ variables: { roomId: parseId(roomId) } }),
    [run],
  );
  return { getRoomUsersCSV, loading, error, data: data?.getRoomUsersCSV };
}
