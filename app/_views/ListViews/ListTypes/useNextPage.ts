import { useScrollContext } from 'app/_components/ScrollAdjustableTabHeader/ScrollAdjustableTabHeaderIndex';
import { useCallback, useEffect, useState } from 'react';

interface PagedList {
  hasMore: boolean;
  fetchMore: () => Promise<unknown>;
  loadingFetchMore: boolean;
}

/** Loads a list's next page near its end. After a failure the member says when to try again. */
export function useNextPage({ hasMore, fetchMore, loadingFetchMore }: PagedList) {
  const { isScrollAtFetchMore, setScrollState, scrollStateTypes } = useScrollContext();
  /** A page that did not come; another position in the list is another page. */
  const [failed, setFailed] = useState<PagedList['fetchMore']>();
  const hasFailed = failed === fetchMore;

  const loadNextPage = useCallback(() => {
    setFailed(undefined);
    fetchMore().catch(() => setFailed(() => fetchMore));
  }, [fetchMore]);

  const isDue = isScrollAtFetchMore && hasMore && !loadingFetchMore && !hasFailed;
  useEffect(() => {
    if (!isDue) return;
    setScrollState(scrollStateTypes.inTransit);
    loadNextPage();
  }, [isDue, loadNextPage, setScrollState, scrollStateTypes]);

  return { hasFailed, loadNextPage };
}
