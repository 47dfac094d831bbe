import type { NotifyUserSubscription } from 'app/vantor/gql/generated/operations';
import { NOTIFY_USER } from 'app/vantor/gql/src/notifications/subscription/notifyUser';
import { useLiveEvents } from 'app/vantor/hooks/shared/useLiveEvents';
import { useLiveTarget } from 'app/vantor/hooks/shared/useLiveTarget';

export type UserNotice = NotifyUserSubscription['notifyUser'];

/** Calls `notify` with each real-time notification for the member while mounted. */
export function useNotifyUserSubscription(notify: (notice: UserNotice) => void) {
  useLiveEvents(NOTIFY_USER, {
    variables: useLiveTarget(),
    onEvent: ({ notifyUser }) => notify(notifyUser),
  });
}
