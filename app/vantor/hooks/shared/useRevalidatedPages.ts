import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import { isRecordRefused } from './isServerRejection';
import { type Paged, type PagerSettings, useCursorPager } from './useCursorPager';

interface Settings<Root, List, Variables> extends PagerSettings<Root, List, OperationVariables> {
  variables?: Variables;
  /** "cache-first" is for a part of a screen or dialog that reads this list again already. */
  fetchPolicy?: 'cache-first';
}

/**
 * `useRevalidatedQuery` for a list with a cursor: whenever a screen or dialog opens with it, the
 * cached rows show at once while the server is asked again. `loading` and `error` cover that too.
 * Here too, a refusal takes the rows away.
 */
export function useRevalidatedPages<
  Root extends string,
  List extends string,
  Data extends Paged<Root, List>,
  Variables extends OperationVariables,
>(
  document: TypedDocumentNode<Data, Variables>,
  { variables, fetchPolicy, ...settings }: Settings<Root, List, Variables>,
) {
  const query = useQuery<Data, OperationVariables>(document, {
    variables,
    fetchPolicy: fetchPolicy ?? 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  const { loading, error } = query;
  const pager = useCursorPager(query, settings);
  const isRefused = isRecordRefused(error);
  return { loading, error, ...pager, ...(isRefused && { data: undefined, hasMore: false }) };
}
