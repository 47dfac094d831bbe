import { overdueQueries } from 'app/vantor/client/overdueQueries';
import type { QueryName } from 'app/vantor/gql/graphql';
import { useSyncExternalStore } from 'react';

/**
 * Whether a query that is still `loading` has taken three seconds, or has failed before. Content
 * that a secondary query only adjusts should then render with its defaults.
 */
export const useIsOverdue = (queryName: QueryName, loading: boolean) =>
  useSyncExternalStore(overdueQueries.subscribe, () => loading && overdueQueries.has(queryName));
