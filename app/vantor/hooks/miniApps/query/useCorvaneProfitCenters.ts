import type { GetCorvaneProfitCentersQuery } from 'app/vantor/gql/generated/operations';
import { GET_CORVANE_PROFIT_CENTERS } from 'app/vantor/gql/src/miniApps/query/getCorvaneProfitCenters';
import { useCursorPager } from 'app/vantor/hooks/shared/useCursorPager';
import { useQuery } from 'app/vantor/polyfill/useQuery';

const PROFIT_CENTER_PAGE_SIZE = 30;

export type ProfitCenter = Omit<
  GetCorvaneProfitCentersQuery['getCorvaneProfitCenters']['profitCenters'][number],
  '__typename'
>;

interface Filter {
  email: string;
  search?: string;
  pageSize?: number;
}

const none: ProfitCenter[] = [];

/** The profit centers of the member with this address, page by page. */
export function useCorvaneProfitCenters({
  email,
  search = '',
  pageSize = PROFIT_CENTER_PAGE_SIZE,
}: Filter) {
  const query = useQuery(GET_CORVANE_PROFIT_CENTERS, {
    variables: { input: { email, search, pageSize } },
    notifyOnNetworkStatusChange: true,
  });
  const { loading, error } = query;
  const { data, hasMore, fetchMore, loadingFetchMore, refetch } = useCursorPager(query, {
    root: 'getCorvaneProfitCenters',
    list: 'profitCenters',
  });
  const profitCenters: ProfitCenter[] = data?.profitCenters ?? none;
  return { data: profitCenters, loading, error, refetch, fetchMore, loadingFetchMore, hasMore };
}
