import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useLazyQuery as useClientLazyQuery } from '@apollo/client/react';
import { useCallback } from 'react';

/**
 * A query that runs when it is told to. Each run gives a promise of its own answer, also while others
 * are under way; the state beside it is that of the newest run.
 */
export function useLazyQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  options?: useClientLazyQuery.Options<Data, Variables>,
) {
  // Without it the state would not tell that a run is under way.
  const reporting = { notifyOnNetworkStatusChange: true, ...options };
  const [execute, result] = useClientLazyQuery(query, reporting);
  const run = useCallback(
    async (...runOptions: Parameters<typeof execute>) => {
      const { data } = await execute(...runOptions).retain();
      return data;
    },
    [execute],
  );
  return [run, result] as const;
}
