import { NetworkStatus, type OperationVariables, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import { isRecordRefused } from './isServerRejection';

interface Options<Variables> {
  variables?: Variables;
  skip?: boolean;
  /**
   * "cache-first" is for a part of a screen or dialog that reads this list again already, and
   * "network-only" for what is acted upon as soon as it shows.
   */
  fetchPolicy?: 'cache-first' | 'network-only';
}

/**
 * A query for what colleagues change too, such as the lists of administrators. Whenever a screen or
 * dialog opens with it, the cached response shows at once while the server is asked again.
 *
 * `loading` and `error` are only set without data, so that nothing takes a shown list's place. The
 * exception is a refusal: what was shown is no longer there, or no longer for this member.
 */
export function useRevalidatedQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  { variables, skip, fetchPolicy }: Options<Variables> = {},
) {
  const isRevalidated = !fetchPolicy && !skip;
  const result = useQuery<Data, OperationVariables>(query, {
    variables,
    skip,
    fetchPolicy,
    context: { isRevalidated },
  });

  // The policy "cache-and-network" would ask while rendering. During a navigation React renders the old
  // screen and the new one in turn, and a query that is on both would ask for each again and again.
  const { observable, networkStatus } = result;
  const revalidate = useEffectEvent(() => {
    // Without a cached response, the first request is under way. A failure shows in `error`.
    if (isRevalidated && networkStatus === NetworkStatus.ready)
      observable.refetch().catch(() => {});
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each of the variables
  useEffect(() => revalidate(), [observable, result.variables, isRevalidated]);

  const data = isRecordRefused(result.error) ? undefined : result.data;
  return {
    ...result,
    data,
    loading: result.loading && !data,
    error: data ? undefined : result.error,
  };
}
