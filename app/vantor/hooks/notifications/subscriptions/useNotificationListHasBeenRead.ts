import { NOTIFICATION_LIST_HAS_BEEN_READ } from 'app/vantor/gql/src/notifications/subscription/notificationListHasBeenRead';
import { useLiveTarget } from 'app/vantor/hooks/shared/useLiveTarget';
import { useSignalSubscription } from 'app/vantor/hooks/shared/useSignalSubscription';

/** A signal that changes when the member reads an inbox entry, on this or another device. */
export function useNotificationListHasBeenRead() {
  const { signal } = useSignalSubscription(NOTIFICATION_LIST_HAS_BEEN_READ, {
    variables: { ...useLiveTarget(), action: 'read_inbox_notification' },
    counts: (event) => event.notificationListHasBeenRead,
  });
  return { notificationListHasBeenRead: signal };
}
