import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useQuery } from 'app/vantor/polyfill/useQuery';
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
  const result = useQuery<Data, OperationVariables>(query, {
    variables,
    skip,
    fetchPolicy: fetchPolicy ?? 'cache-and-network',
  });
  const data = isRecordRefused(result.error) ? undefined : result.data;
  return {
    ...result,
    data,
    loading: result.loading && !data,
    error: data ? undefined : result.error,
  };
}
