import { useLatest } from 'app/_helpers/hooks/useLatest';
import { onReconnection } from 'app/vantor/client/reconnections';
import { useCallback, useEffect, useRef } from 'react';

/** Milliseconds between the end of one refetch and the start of the next. */
const COOLDOWN = 500;

interface Options {
  isPaused: boolean;
  /** An open query reads the same, and asks again by itself after a lost connection. */
  isOnScreen?: boolean;
}

/**
 * Keeps a query current. Call the returned function on every event: a burst is coalesced, and a
 * refetch always starts after its last event. A WebSocket reconnect counts as an event.
 *
 * Refetches wait while `isPaused`. Include the query's `loading` in it: a refetch is deduplicated
 * against an identical in-flight request, whose response may predate the event.
 */
export function useLiveRefetch(
  refetch: () => Promise<unknown>,
  { isPaused, isOnScreen = false }: Options,
) {
  const latest = useLatest({ refetch, isPaused });
  const isStale = useRef(false);
  const isBusy = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isMounted = useRef(false);

  const schedule = useCallback(
    function schedule(delay = 0) {
      if (isBusy.current || !isMounted.current) return;
      isBusy.current = true;
      // Even without a delay, wait a task: a request that has just resolved still deduplicates.
      timer.current = setTimeout(async () => {
        const isDue = isStale.current && !latest.current.isPaused;
        if (isDue) {
          isStale.current = false;
          // A failure leaves the previous data in place and shows in the query's `error`.
          await latest.current.refetch().catch(() => {});
        }
        isBusy.current = false;
        if (isDue) schedule(COOLDOWN);
      }, delay);
    },
    [latest],
  );
  const markStale = useCallback(() => {
    isStale.current = true;
    schedule();
  }, [schedule]);

  useEffect(() => {
    isMounted.current = true;
    const unsubscribe = isOnScreen ? undefined : onReconnection(markStale);
    return () => {
      unsubscribe?.();
      clearTimeout(timer.current);
      isMounted.current = false;
      isBusy.current = false;
    };
  }, [markStale, isOnScreen]);
  useEffect(() => {
    if (!isPaused && isStale.current) schedule();
  }, [isPaused, schedule]);

  return markStale;
}
