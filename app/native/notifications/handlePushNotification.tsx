/*
 * Turns a push from the device into a badge number and then a toast, a navigation or nothing. The
 * message is normalised first, so the rest needs to know only one format.
 */
import { PushNotificationToast } from 'app/_components/ToastNotifications/PushNotificationToast';
import type { Snackbar } from 'app/_components/ToastNotifications/useSnackbar';
import type { History } from 'app/_helpers/history';
import type { PushNotifications } from 'lib/bridge';
import { normalizePush } from './legacyPush';
import type { PushMessage } from './PushMessage';

interface Push {
  data: PushMessage;
  pushNotification: PushNotifications;
  enqueueSnackbar: Snackbar['enqueueSnackbar'];
  history: History;
}

/** Shows a toast in the foreground. Otherwise the member tapped the push, so opens its content. */
export function handlePushNotification(push: Push) {
  const { pushNotification, enqueueSnackbar, history } = push;
  const data = normalizePush(push.data);
  const { content_url: url, foreground } = data.additionalData ?? {};
  // Set before the early return, so a push without a URL still updates the badge. A missing count
  // clears it.
  pushNotification.setBadgeNumber(data.count ?? 0).catch(() => {});
  if (!url) return;
  if (!foreground) {
    history.push(url);
  } else if (data.message && url !== history.location.pathname) {
    // The snackbar passes its key back to `content`, where it becomes the toast's id.
    enqueueSnackbar(data.message, {
      key: data['gcm.message_id'],
      content: (key) => <PushNotificationToast data={data} id={key} />,
    });
  }
}

export const handlePushNotificationError = (error: unknown) =>
  console.log('push notification error', error);
