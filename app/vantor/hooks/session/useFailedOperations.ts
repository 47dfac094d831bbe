import { useApolloClient } from '@apollo/client/react';
import { failedOperations } from 'app/vantor/client/failedOperations';
import { useCallback, useSyncExternalStore } from 'react';

/** Which of these operations failed without ever succeeding, and a function to retry them. */
export function useFailedOperations(operations: readonly string[]) {
  const client = useApolloClient();
  const all = useSyncExternalStore(failedOperations.subscribe, failedOperations.get);
  const missing = operations.filter((name) => all.includes(name));
  const retry = useCallback(() => {
    const include = failedOperations.get().filter((name) => operations.includes(name));
    client.refetchQueries({ include }).catch(() => {});
  }, [client, operations]);
  return { missing, retry };
}
