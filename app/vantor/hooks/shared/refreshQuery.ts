import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { fetchLatest } from './useFetchLatest';

/**
 * Reloads a query into the cache after a mutation, without putting its hooks into a loading state.
 * Never rejects: the mutation has succeeded even if this request fails.
 */
export async function refreshQuery(
  client: ApolloClient,
  query: TypedDocumentNode<unknown, never>,
  variables: OperationVariables = {},
) {
  await fetchLatest(client, query as TypedDocumentNode, variables).catch(() => {});
}
