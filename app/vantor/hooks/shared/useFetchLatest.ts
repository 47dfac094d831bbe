import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';

/**
 * Returns a function that asks the server itself, and updates the cache. Forms read their record
 * with it on opening and before a save. With `afterMutations`, the answer includes what is being saved.
 */
export function useFetchLatest<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  { afterMutations = false } = {},
) {
  const client = useApolloClient();
  return useCallback(
    async (variables: Variables) => {
      const { data } = await client.query<Data, OperationVariables>({
        query,
        variables,
        fetchPolicy: 'network-only',
        // An identical request in flight may predate a colleague's change.
        context: { queryDeduplication: false, afterMutations },
      });
      return data;
    },
    [client, query, afterMutations],
  );
}
