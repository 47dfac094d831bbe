import { GET_ROOM_USERS_CSV } from 'app/vantor/gql/src/rooms/query/getRoomUsersCSV';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useLazyQuery } from 'app/vantor/polyfill/useLazyQuery';
import { useCallback } from 'react';

/** Fetches the URL of a CSV export of a room's members. Every call hits the server. */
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
