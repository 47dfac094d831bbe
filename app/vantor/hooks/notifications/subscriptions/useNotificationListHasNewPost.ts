import { NOTIFICATION_LIST_HAS_NEW_POST } from 'app/vantor/gql/src/notifications/subscription/notificationListHasNewPost';
import { useLiveTarget } from 'app/vantor/hooks/shared/useLiveTarget';
import { useSignalSubscription } from 'app/vantor/hooks/shared/useSignalSubscription';

/** A signal that changes when a new inbox entry arrives. */
export function useNotificationListHasNewPost() {
  const { signal } = useSignalSubscription(NOTIFICATION_LIST_HAS_NEW_POST, {
    variables: { ...useLiveTarget(), action: 'new_inbox_notification' },
    counts: (event) => event.notificationListHasNewPost,
  });
  return { notificationListHasNewPost: signal };
}
