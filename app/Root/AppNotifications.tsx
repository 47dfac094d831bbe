import { useInitializePushNotifications } from 'app/native/notifications/useInitializePushNotifications';
import { useNotifyBrowser } from 'app/native/notifications/useNotifyBrowser';
import { useNotifyUserSubscription } from '../vantor/hooks/notifications/subscriptions/useNotifyUserSubscription';

/** Sets up notifications: push in the phone app, a live subscription in the browser. */
export function AppNotifications() {
  const { notifyBrowser } = useNotifyBrowser();
  useInitializePushNotifications();
  useNotifyUserSubscription(notifyBrowser);
  return null;
}
