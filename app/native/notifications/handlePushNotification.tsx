import { PushNotificationToast } from 'app/_components/ToastNotifications';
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

/** Answers a push: a toast while the app is in use, else its content, because the member tapped it. */
export function handlePushNotification(push: Push) {
  const { pushNotification, enqueueSnackbar, history } = push;
  const data = normalizePush(push.data);
  const { content_url: address, foreground } = data.additionalData ?? {};
  pushNotification.setBadgeNumber(data.count ?? 0).catch(() => {});
  if (!address) return;
  if (!foreground) {
    history.push(address);
  } else if (data.message && address !== history.location.pathname) {
    enqueueSnackbar(data.message, {
      key: data['gcm.message_id'],
      content: (key) => <PushNotificationToast data={data} id={key} />,
    });
  }
}

export const handlePushNotificationError = (error: unknown) =>
  console.log('push notification error', error);
