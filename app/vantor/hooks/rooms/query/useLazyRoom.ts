import { GET_ROOM } from 'app/vantor/gql/src/rooms/query/getRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useLazyQuery } from 'app/vantor/polyfill/useLazyQuery';
import { useCallback } from 'react';
import type { Room } from './Room';

/** Fetches a room on demand; `getRoom` resolves to the query's data. */
export function useLazyRoom() {
  const [run, { loading, error, data }] = useLazyQuery(GET_ROOM);
  const getRoom = useCallback(
    async ({ roomId }: { roomId: string | number }) =>
      (await run({ variables: { roomId: parseId(roomId) } })) as { getRoom: Room } | undefined,
    [run],
  );
  return { getRoom, loading, error, data: data?.getRoom as Room | undefined };
}
