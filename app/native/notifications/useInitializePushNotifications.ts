import { getBridge } from 'lib/bridge';
import { useEffect } from 'react';
import { useNativePushNotifications } from './useNativePushNotifications';

/** On mount, sets up push in the phone app. In a browser, the next press asks for notifications. */
export function useInitializePushNotifications() {
  const { initializeNativePushNotifications } = useNativePushNotifications();
  useEffect(() => {
    if (getBridge()?.push) return void initializeNativePushNotifications();
    if (globalThis.Notification?.permission !== 'default') return;
    const unmount = new AbortController();
    // Browsers refuse at any other time.
    const ask = () => void Notification.requestPermission().catch(() => {});
    window.addEventListener('click', ask, { once: true, signal: unmount.signal });
    return () => unmount.abort();
  }, [initializeNativePushNotifications]);
}
