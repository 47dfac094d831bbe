import { getBridge } from 'lib/bridge';
import { useEffect } from 'react';
import { useNativePushNotifications } from './useNativePushNotifications';

/** Requests permission for system notifications, and resolves to whether it was granted. */
async function requestNotificationPermission() {
  try {
    return (await Notification.requestPermission()) === 'granted';
  } catch {
    return false;
  }
}

/** On mount, sets up push in the phone app or requests the browser's notification permission. */
export function useInitializePushNotifications() {
  const { initializeNativePushNotifications } = useNativePushNotifications();
  useEffect(() => {
    if (getBridge()?.push) void initializeNativePushNotifications();
    else void requestNotificationPermission();
  }, [initializeNativePushNotifications]);
}
