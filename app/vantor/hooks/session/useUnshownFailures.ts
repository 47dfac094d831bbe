import { unshownFailures } from 'app/vantor/client/failedQueries';
import { useSyncExternalStore } from 'react';

export type { QueryName } from 'app/vantor/gql/graphql';

/** The failed queries that a mounted hook needs and no message mentions, and a retry for them. */
export function useUnshownFailures() {
  const failures = useSyncExternalStore(unshownFailures.subscribe, unshownFailures.get);
  return { queryNames: failures.map(({ name }) => name), retry: unshownFailures.retry };
}
