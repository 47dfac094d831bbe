import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useLazyQuery as useClientLazyQuery } from '@apollo/client/react';
import { useCallback } from 'react';

/**
 * A lazy query whose calls each resolve to their own data, even when several are in flight. The
 * returned state reflects the latest call.
 */
export function useLazyQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  options?: useClientLazyQuery.Options<Data, Variables>,
) {
  // Without this option, `loading` would never turn true.
  const reporting = { notifyOnNetworkStatusChange: true, ...options };
  const [execute, result] = useClientLazyQuery(query, reporting);
  const run = useCallback(
    async (...[call]: Parameters<typeof execute>) => {
      const context = { ...call?.context, refetchOnReconnect: false };
      const runOptions = [{ ...call, context }] as Parameters<typeof execute>;
      const { data } = await execute(...runOptions).retain();
      return data;
    },
    [execute],
  );
  return [run, result] as const;
}
