import { useApolloClient } from '@apollo/client/react';
import { failedOperations, watchersOf } from 'app/vantor/client/failedOperations';
import { useCallback, useEffect, useSyncExternalStore } from 'react';

/** Apollo doesn't announce that a hook has unmounted, so this is polled while a failure lasts. */
const PRUNE_INTERVAL = 1000;

/** Names of the failed queries that a mounted hook has no data for, and a function to retry them. */
export function useFailedOperations({ except }: { except: readonly string[] }) {
  const client = useApolloClient();
  const all = useSyncExternalStore(failedOperations.subscribe, failedOperations.get);
  useEffect(() => {
    if (all.length === 0) return;
    const timer = setInterval(() => failedOperations.prune(client), PRUNE_INTERVAL);
    return () => clearInterval(timer);
  }, [all, client]);

  const retry = useCallback(() => {
    const failed = failedOperations.get().filter(({ name }) => !except.includes(name));
    const watchers = failed.flatMap((query) => watchersOf(client, query));
    void Promise.allSettled(watchers.map((watcher) => watcher.refetch()));
  }, [client, except]);
  return { missing: all.map(({ name }) => name).filter((name) => !except.includes(name)), retry };
}
