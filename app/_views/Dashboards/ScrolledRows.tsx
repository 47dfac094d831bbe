import { InfiniteScroll } from 'app/_components/InfiniteScroll/InfiniteScroll';
import { LoadFailure } from 'app/_components/LoadFailure';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { type ReactNode, useCallback } from 'react';
import type { Pager } from './PagedRows';

interface ScrolledRowsProps<Row> {
  pager: Pager & { data: readonly Row[] };
  children: (row: Row) => ReactNode;
}

/** Like `PagedRows`, but loads the next page when the end of the list scrolls into view. */
export function ScrolledRows<Row extends { id: number }>({
  pager,
  children,
}: ScrolledRowsProps<Row>) {
  const { data, loading, error, hasMore, loadingFetchMore, fetchMore, refetch } = pager;
  const { enqueueMessageOf } = useErrorSnackbar();
  const loadMore = useCallback(
    () => fetchMore().catch(enqueueMessageOf),
    [fetchMore, enqueueMessageOf],
  );
  const isStarting = loading && data.length === 0;
  return (
    <>
      {error && (
        <LoadFailure
          error={error}
          labelId={data.length ? 'list_not_updated' : 'list_not_loaded'}
          onRetry={refetch}
        />
      )}
      <InfiniteScroll
        // The end marker is in view below the spinner, which must not count for the loaded list.
        key={String(isStarting)}
        data={data}
        loading={loading}
        hasMore={hasMore && !isStarting}
        loadingFetchMore={loadingFetchMore}
        fetchMore={loadMore}
        refreshRows={pager.refreshRows}
        hideNoResults
        listItemComponent={children}
      />
      {!loading && !error && data.length === 0 && <NoItemsInList isFiltered />}
    </>
  );
}
