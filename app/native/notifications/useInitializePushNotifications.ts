import { getBridge } from 'lib/bridge';
import { useEffect } from 'react';
import { useNativePushNotifications } from './useNativePushNotifications';

/** In milliseconds. An answer that comes sooner is the browser's own, not the member's. */
const FASTEST_ANSWER = 250;

/**
 * Requests permission for system notifications, and resolves to whether it was granted. Firefox and
 * Safari only ask during a press and refuse at any other time, so that the next press asks again.
 */
async function requestNotificationPermission(signal: AbortSignal): Promise<boolean> {
  try {
    const start = performance.now();
    const answer = await Notification.requestPermission();
    const wasAsked = performance.now() - start > FASTEST_ANSWER;
    if (Notification.permission === 'default' && !wasAsked) {
      const askAgain = () => void requestNotificationPermission(signal);
      window.addEventListener('click', askAgain, { once: true, signal });
    }
    return answer === 'granted';
  } catch {
    return false;
  }
}

/** On mount, sets up push in the phone app or requests the browser's notification permission. */
export function useInitializePushNotifications() {
  const { initializeNativePushNotifications } = useNativePushNotifications();
  useEffect(() => {
    const unmount = new AbortController();
    if (getBridge()?.push) void initializeNativePushNotifications();
    else void requestNotificationPermission(unmount.signal);
    return () => unmount.abort();
  }, [initializeNativePushNotifications]);
}
