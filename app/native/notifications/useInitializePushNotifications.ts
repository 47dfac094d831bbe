import { getBridge } from 'lib/bridge';
import { useEffect } from 'react';
import { useNativePushNotifications } from './useNativePushNotifications';

/** Whether the browser may show system notifications, after asking the member. */
export async function requestNotificationPermission() {
  try {
    return (await Notification.requestPermission()) === 'granted';
  } catch {
    return false;
  }
}

/** Gets the device or the browser ready to bring news, once for each signed-in start. */
export function useInitializePushNotifications() {
  const { initializeNativePushNotifications } = useNativePushNotifications();
  useEffect(() => {
    if (getBridge()?.push) void initializeNativePushNotifications();
    else void requestNotificationPermission();
  }, [initializeNativePushNotifications]);
}
