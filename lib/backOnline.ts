const listeners = new Set<() => void>();

/** Call it once the server has been reached again, whatever the browser thinks of the line. */
export function announceBackOnline() {
  for (const listener of [...listeners]) listener();
}

/** Browsers notice few outages, and a sleeping device none, so a member's return counts too. */
function announceReturn() {
  if (document.visibilityState === 'visible') announceBackOnline();
}

/**
 * Calls `retry` whenever a request that failed may succeed again: the line is back, or the member
 * has returned to the page. It may still fail, and be called again. Returns the unsubscriber.
 */
export function onBackOnline(retry: () => void) {
  if (listeners.size === 0) {
    window.addEventListener('online', announceBackOnline);
    window.addEventListener('focus', announceReturn);
    document.addEventListener('visibilitychange', announceReturn);
  }
  listeners.add(retry);
  return () => {
    listeners.delete(retry);
  };
}

/** Calls `retry` the next time only. */
export function onceBackOnline(retry: () => void) {
  const cancel = onBackOnline(() => {
    cancel();
    retry();
  });
  return cancel;
}
