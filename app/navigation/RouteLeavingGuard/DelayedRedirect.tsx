import { useEffect } from 'react';
import { DELAYED_ROUTE_REDIRECT } from './delayedRedirect';

const DEFAULT_TIMEOUT = 200;
const SAME_ORIGIN = '/';

/** Posts a message about the pending navigation, then confirms it after a short delay. */
export function DelayedRedirect({ onConfirm }: { onConfirm: () => void }) {
  useEffect(() => {
    window.postMessage(DELAYED_ROUTE_REDIRECT, SAME_ORIGIN);
    const timer = setTimeout(onConfirm, DEFAULT_TIMEOUT);
    return () => clearTimeout(timer);
  }, [onConfirm]);
  return null;
}
