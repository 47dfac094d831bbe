import { useApolloClient } from '@apollo/client/react';
import { type FailedQuery, failedOperations, watchersOf } from 'app/vantor/client/failedOperations';
import type { QueryName } from 'app/vantor/gql/graphql';
import { useCallback, useEffect, useSyncExternalStore } from 'react';

export type { QueryName };

/** Apollo doesn't announce that a hook has unmounted, so this is polled while a failure lasts. */
const PRUNE_INTERVAL = 1000;

const isNoneOf =
  (names: readonly string[]) =>
  ({ name }: FailedQuery) =>
    !names.includes(name);

/** Names of the failed queries that a mounted hook has no data for, and a function to retry them. */
export function useFailedOperations({ except }: { except: readonly QueryName[] }) {
  const client = useApolloClient();
  const all = useSyncExternalStore(failedOperations.subscribe, failedOperations.get);
  useEffect(() => {
    if (all.length === 0) return;
    const timer = setInterval(() => failedOperations.prune(client), PRUNE_INTERVAL);
    return () => clearInterval(timer);
  }, [all, client]);

  const retry = useCallback(() => {
    const failed = failedOperations.get().filter(isNoneOf(except));
    const watchers = failed.flatMap((query) => watchersOf(client, query));
    void Promise.allSettled(watchers.map((watcher) => watcher.refetch()));
  }, [client, except]);
  return { missing: all.filter(isNoneOf(except)).map(({ name }) => name), retry };
}
