/*
 * Subscribes to the list updates of one room and exposes them as a signal. Consumers don't receive
 * the changed members, so they have to fetch the list themselves when the signal changes.
 */
import { USER_LIST_UPDATED } from 'app/vantor/gql/src/users/subscription/userListUpdated';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useSignalSubscription } from 'app/vantor/hooks/shared/useSignalSubscription';
import { useAppSettings } from 'lib/ui';

/** `userListHasChanged` counts the changes to a room's members and owners. */
export function useUserListSubscription({ roomId }: { roomId: string | number }) {
  const { quibp_id: appId } = useAppSettings();
  const { signal } = useSignalSubscription(USER_LIST_UPDATED, {
    variables: { appId, roomId: parseId(roomId) },
    counts: ({ userListUpdated }) => userListUpdated,
  });
  return { userListHasChanged: signal };
}
