import { useRetryablePage } from 'app/_components/InfiniteScroll/useRetryablePage';
import { useScrollContext } from 'app/_components/ScrollAdjustableTabHeader/ScrollContext';
import { useEffect } from 'react';

interface PagedList {
  hasMore: boolean;
  fetchMore: () => Promise<unknown>;
  loadingFetchMore: boolean;
}

/** Loads the next page when scrolled near the end. After a failure, retrying is manual. */
export function useNextPage({ hasMore, fetchMore, loadingFetchMore }: PagedList) {
  const { isScrollAtFetchMore, setScrollState, scrollStateTypes } = useScrollContext();
  const { pageError, loadNextPage } = useRetryablePage(fetchMore);

  const isDue = isScrollAtFetchMore && hasMore && !loadingFetchMore && !pageError;
  useEffect(() => {
    if (!isDue) return;
    setScrollState(scrollStateTypes.inTransit);
    loadNextPage();
  }, [isDue, loadNextPage, setScrollState, scrollStateTypes]);

  return { pageError, loadNextPage };
}
