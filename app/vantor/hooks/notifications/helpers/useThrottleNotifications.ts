import { useCallback, useState } from 'react';

interface Notification {
  action: string;
  id: number;
}

/** Lets one notification of each action and id through in a period; whatever follows within it is dropped. */
export function useThrottleNotifications(delay = 500) {
  const [held] = useState(() => new Set<string>());
  const throttleNotifications = useCallback(
    ({ action, id }: Notification) => {
      const key = `${action}:${id}`;
      if (held.has(key)) return false;
      held.add(key);
      setTimeout(() => held.delete(key), delay);
      return true;
    },
    [held, delay],
  );
  return { throttleNotifications };
}
