import { history } from 'app/_helpers/history';
import { GET_ROOM } from 'app/vantor/gql/src/rooms/query/getRoom';
import { USER_LIST_UPDATED } from 'app/vantor/gql/src/users/subscription/userListUpdated';
import { useMenuUpdates } from 'app/vantor/hooks/menu/subscriptions/useMenuUpdates';
import { isRecordRefused } from 'app/vantor/hooks/shared/isServerRejection';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useLiveEvents } from 'app/vantor/hooks/shared/useLiveEvents';
import { useLiveRefetch } from 'app/vantor/hooks/shared/useLiveRefetch';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { useAppSettings } from 'lib/ui';
import { useState } from 'react';
import type { Room } from './Room';

/** Fetches a room into the cache and resolves to it. Unlike a refetch's, a failure doesn't reach `useRoom`. */
export function useRefreshRoom(roomId: number) {
  const fetch = useFetchLatest(GET_ROOM);
  return async () => (await fetch({ roomId }))?.getRoom as Room | undefined;
}

/** Returns a function that asks whether a room was deleted, or closed to the member. */
export function useIsRoomGone() {
  const fetch = useFetchLatest(GET_ROOM);
  return (roomId: number) => fetch({ roomId }).then(() => false, isRecordRefused);
}

/**
 * Calls back when a room may have changed, or the member's rights in it. Rooms have no event of their
 * own, but a change updates the menu, or the list of members.
 */
export function useRoomUpdates(roomId: number, onUpdate: () => void) {
  const { quibp_id: appId } = useAppSettings();
  useMenuUpdates({ userId: useUser().data?.id ?? 0, onUpdate });
  useLiveEvents(USER_LIST_UPDATED, {
    variables: { appId, roomId },
    skip: !roomId,
    onEvent: onUpdate,
  });
}

/**
 * Keeps a loaded room current. Returns the server's refusal once the room has been deleted, or closed
 * to the member.
 */
export function useLiveRoom({ id = 0 }: Partial<Room>): Error | undefined {
  const fetchRoom = useFetchLatest(GET_ROOM, { afterMutations: true });
  const [refusal, setRefusal] = useState<{ id: number; error: Error }>();
  const refresh = () =>
    fetchRoom({ roomId: id }).catch((error: Error) => {
      // A member who has just left or deleted the room is on another screen by now.
      const isOpen = history.location.pathname.split('/')[2] === String(id);
      if (isOpen && isRecordRefused(error)) setRefusal({ id, error });
    });
  useRoomUpdates(id, useLiveRefetch(refresh, { isPaused: !id, isOnScreen: true }));
  return refusal?.id === id ? refusal.error : undefined;
}
