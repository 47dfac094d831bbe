import { useScrollContext } from 'app/_components/ScrollAdjustableTabHeader/ScrollAdjustableTabHeaderIndex';
import { useCallback, useEffect, useState } from 'react';

interface PagedList {
  hasMore: boolean;
  fetchMore: () => Promise<unknown>;
  loadingFetchMore: boolean;
}

/** Wraps `fetchMore`, and remembers that it failed until it is called again. */
export function useRetryablePage(fetchMore: PagedList['fetchMore']) {
  /** The `fetchMore` that failed. Its identity changes with the page, which clears the failure. */
  const [failed, setFailed] = useState<PagedList['fetchMore']>();
  const hasFailed = failed === fetchMore;

  const loadNextPage = useCallback(() => {
    setFailed(undefined);
    fetchMore().catch(() => setFailed(() => fetchMore));
  }, [fetchMore]);

  return { hasFailed, loadNextPage };
}

/** Loads the next page when scrolled near the end. After a failure, retrying is manual. */
export function useNextPage({ hasMore, fetchMore, loadingFetchMore }: PagedList) {
  const { isScrollAtFetchMore, setScrollState, scrollStateTypes } = useScrollContext();
  const { hasFailed, loadNextPage } = useRetryablePage(fetchMore);

  const isDue = isScrollAtFetchMore && hasMore && !loadingFetchMore && !hasFailed;
  useEffect(() => {
    if (!isDue) return;
    setScrollState(scrollStateTypes.inTransit);
    loadNextPage();
  }, [isDue, loadNextPage, setScrollState, scrollStateTypes]);

  return { hasFailed, loadNextPage };
}
