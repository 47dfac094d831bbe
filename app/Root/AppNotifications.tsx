import { useInitializePushNotifications } from 'app/_helpers/hooks';
import { useNotifyBrowser } from 'app/native/notifications/useNotifyBrowser';
import { useNotifyUserSubscription } from 'app/vantor/hooks/notifications';

/** Tells a signed-in member of what is new: by the phone's pushes, or live in a browser. */
export function AppNotifications() {
  const { notifyBrowser } = useNotifyBrowser();
  useInitializePushNotifications();
  useNotifyUserSubscription(notifyBrowser);
  return null;
}
