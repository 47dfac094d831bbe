import { LongList } from 'app/_components/LongList/LongList';
import { announced } from 'app/_helpers/announce';
import { Translate } from 'app/_translate';
import { Spinner } from 'lib/components/Loaders';
import { T6 } from 'lib/styling';
import { type ReactNode, useEffect } from 'react';
import { useScrollFetchMore } from './useScrollFetchMore';

interface InfiniteScrollProps<T> {
  data?: readonly T[] | null;
  /** Identifies an item, if ids alone are not unique. Must be a stable function. */
  keyOf?: (item: T) => string;
  /** Shows a spinner, unless there are rows. */
  loading?: boolean;
  /** Fetches the next page. Its identity must change when the next page does, and only then. */
  fetchMore: () => void;
  loadingFetchMore?: boolean;
  hasMore?: boolean;
  /** The pager's, if the list is ever refetched. */
  refreshRows?: (rowsOnScreen: readonly T[]) => void;
  /** Renders one row. */
  listItemComponent: (item: T) => ReactNode;
  loaderText?: ReactNode;
  noResultsText?: ReactNode;
  loadingMoreText?: ReactNode;
  hideNoResults?: boolean;
}

/** A list that fetches its next page when its end comes into view. */
export function InfiniteScroll<T extends { id: number }>({
  data,
  keyOf,
  loading = false,
  fetchMore,
  loadingFetchMore = false,
  hasMore = false,
  refreshRows,
  listItemComponent,
  loaderText = <Translate id="loading" />,
  noResultsText = <Translate id="no_results_found" />,
  loadingMoreText = <Translate id="loading_more" />,
  hideNoResults = false,
}: InfiniteScrollProps<T>) {
  const { fetchMoreRef, scrollIsAtFetchMore } = useScrollFetchMore();

  useEffect(() => {
    if (scrollIsAtFetchMore && hasMore) fetchMore();
  }, [scrollIsAtFetchMore, hasMore, fetchMore]);

  return (
    <>
      {loading && !data?.length ? (
        <Spinner size={40} isRelative text={loaderText} />
      ) : (
        data && (
          <LongList
            items={data}
            keyOf={keyOf}
            refreshRows={refreshRows}
            renderItem={listItemComponent}
          />
        )
      )}
      {!hideNoResults && !loading && data?.length === 0 && <T6 ref={announced}>{noResultsText}</T6>}
      {loadingFetchMore && <T6 role="status">{loadingMoreText}</T6>}
      <div ref={fetchMoreRef} />
    </>
  );
}
