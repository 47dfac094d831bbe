import { failedOperations } from 'app/vantor/client/failedOperations';
import { useSyncExternalStore } from 'react';

/**
 * Whether a query that is still `loading` has taken three seconds, or has failed before. Content
 * that a secondary query only adjusts should then render with its defaults.
 */
export const useIsOverdue = (operationName: string, loading: boolean) =>
  useSyncExternalStore(
    failedOperations.subscribe,
    () => loading && failedOperations.isOverdue(operationName),
  );
