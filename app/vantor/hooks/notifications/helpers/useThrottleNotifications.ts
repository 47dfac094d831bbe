import { useCallback, useState } from 'react';

interface Notification {
  action: string;
  id: number;
}

/** Lets the first notification per action and id through, then drops repeats for `delay` ms. */
export function useThrottleNotifications(delay = 500) {
  const [throttled] = useState(() => new Set<string>());
  const throttleNotifications = useCallback(
    ({ action, id }: Notification) => {
      const key = `${action}:${id}`;
      if (throttled.has(key)) return false;
      throttled.add(key);
      setTimeout(() => throttled.delete(key), delay);
      return true;
    },
    [throttled, delay],
  );
  return { throttleNotifications };
}
