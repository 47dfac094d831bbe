import { onceBackOnline } from 'lib/backOnline';
import { onSessionChange } from './sessionChanged';

/**
 * Calls `retry` the next time the line is back, but never in another session: the next member must
 * not send what this one has written. Returns a function that cancels it.
 */
export function retryBackOnline(retry: () => void) {
  const cancel = () => {
    cancelRetry();
    forget();
  };
  const cancelRetry = onceBackOnline(() => {
    forget();
    retry();
  });
  const forget = onSessionChange(cancel);
  return cancel;
}
