import { useApolloClient } from '@apollo/client/react';
import { GET_ROOM } from 'app/vantor/gql/src/rooms/query/getRoom';
import { useMenuUpdates } from 'app/vantor/hooks/menu/subscriptions/useMenuUpdates';
import { useLiveRefetch } from 'app/vantor/hooks/shared/useLiveRefetch';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import type { Room } from './Room';

/**
 * Fetches a room into the cache and resolves to it, or to nothing on failure. Unlike a refetch, a
 * failure doesn't reach `useRoom`: the member may just have left or deleted the room.
 */
export function useRefreshRoom(roomId: number) {
  const client = useApolloClient();
  return () =>
    client.query({ query: GET_ROOM, variables: { roomId }, fetchPolicy: 'network-only' }).then(
      ({ data }) => data?.getRoom as Room | undefined,
      () => undefined,
    );
}

/** Keeps a loaded room current. Rooms have no event of their own, but an edit updates the menu. */
export function useLiveRoom({ id = 0 }: Partial<Room>) {
  const onUpdate = useLiveRefetch(useRefreshRoom(id), { isPaused: !id });
  useMenuUpdates({ userId: useUser().data?.id ?? 0, onUpdate });
}
