import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { reportingFailure } from './mutationFailures';

/**
 * For a query that makes the server mail a report. It behaves like a mutation: every call reaches
 * the server, and a failure shows an error toast.
 */
export function useReportRequest<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
) {
  const client = useApolloClient();
  return useCallback(
    (variables: Variables) => {
      const request = client.query<Data, OperationVariables>({
        query,
        variables,
        fetchPolicy: 'no-cache',
        context: { queryDeduplication: false },
      });
      return reportingFailure(request, { mutation: query, isOptimistic: false, isSentOnce: true });
    },
    [client, query],
  );
}
