import { useApolloClient } from '@apollo/client/react';
import { missingAnswers } from 'app/vantor/client/missingAnswers';
import { useCallback, useSyncExternalStore } from 'react';

/** The operations among these that failed and were never answered, and the way to ask for them again. */
export function useMissingAnswers(operations: readonly string[]) {
  const client = useApolloClient();
  const all = useSyncExternalStore(missingAnswers.subscribe, missingAnswers.get);
  const missing = operations.filter((name) => all.includes(name));
  const askAgain = useCallback(() => {
    const include = missingAnswers.get().filter((name) => operations.includes(name));
    client.refetchQueries({ include }).catch(() => {});
  }, [client, operations]);
  return { missing, askAgain };
}
