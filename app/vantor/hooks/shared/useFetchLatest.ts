import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';

/** Asks the server itself, and updates the cache. */
export async function fetchLatest<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  query: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  context?: { afterMutations?: boolean; isRepeatable?: boolean },
) {
  const { data } = await client.query<Data, OperationVariables>({
    query,
    variables,
    fetchPolicy: 'network-only',
    // An identical request in flight may predate what this one must see.
    context: { ...context, queryDeduplication: false },
  });
  return data;
}

/**
 * The same as a hook. Forms read their record with it on opening and before a save. With
 * `afterMutations`, the answer includes what is being saved.
 */
export function useFetchLatest<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  { afterMutations = false } = {},
) {
  const client = useApolloClient();
  return useCallback(
    (variables: Variables) => fetchLatest(client, query, variables, { afterMutations }),
    [client, query, afterMutations],
  );
}
