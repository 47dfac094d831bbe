import type { DocumentNode } from '@apollo/client';
// biome-ignore lint/style/noRestrictedImports: made safe below
import { useApolloClient, useQuery as useClientQuery } from '@apollo/client/react';
import { canonicalStringify } from '@apollo/client/utilities';
import { useMemo } from 'react';

/**
 * Apollo's `useQuery`, but a request is sent only for what has been mounted. Apollo sends one for new
 * variables while React renders, even if React then discards that render, as it often does during a
 * navigation, and another when it renders the old screen again.
 */
export const useQuery = ((query: DocumentNode, options?: useClientQuery.Options) => {
  const client = useApolloClient();
  const key = canonicalStringify([options?.variables, options?.skip]);
  // Given another client, Apollo starts a new query, which waits until it is mounted.
  // biome-ignore lint/correctness/useExhaustiveDependencies: one for each of the variables
  const ownClient = useMemo<typeof client>(() => Object.create(client), [client, key]);
  return useClientQuery(query, { ...options, client: ownClient });
}) as typeof useClientQuery;
