import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';

/**
 * Reloads a query into the cache after a mutation, without putting its hooks into a loading state.
 * Never rejects: the mutation has succeeded even if this request fails.
 */
export async function refreshQuery(
  client: ApolloClient,
  query: TypedDocumentNode<unknown, never>,
  variables?: OperationVariables,
) {
  // An identical request in flight may predate the mutation.
  const context = { queryDeduplication: false };
  const request = { query: query as TypedDocumentNode, variables, context };
  await client.query({ ...request, fetchPolicy: 'network-only' }).catch(() => {});
}
