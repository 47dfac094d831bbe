import { LoadFailure } from 'app/_components/LoadFailure';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { type PhraseId, Translate } from 'app/_translate';
import type { ReactNode } from 'react';
import { InfiniteScroll } from './InfiniteScroll';
import { useRetryablePage } from './useRetryablePage';

/** What a data hook on `useCursorPager` returns. */
interface ListPager<Row> {
  data?: readonly Row[];
  loading: boolean;
  error?: unknown;
  hasMore: boolean;
  loadingFetchMore: boolean;
  loadingRefetch: boolean;
  refreshRows: ((rowsOnScreen: readonly Row[]) => void) | undefined;
  fetchMore: () => Promise<unknown>;
  refetch: () => Promise<unknown>;
}

export interface PagedListProps<Row> {
  pager: ListPager<Row>;
  loadingId: PhraseId;
  loadingMoreId: PhraseId;
  /** Shown for an empty list. */
  emptyId: PhraseId;
  children: (row: Row) => ReactNode;
}

/** An `InfiniteScroll` that offers a retry when the list or its next page could not be loaded. */
export function PagedList<Row extends { id: number }>({
  pager,
  loadingId,
  loadingMoreId,
  emptyId,
  children,
}: PagedListProps<Row>) {
  const { data, loading, error, hasMore, loadingFetchMore, refetch } = pager;
  const { pageError, loadNextPage } = useRetryablePage(pager.fetchMore);
  const isStarting = loading && !data;
  return (
    <>
      {Boolean(error) && !isStarting && (
        <LoadFailure
          labelId={data ? 'list_not_updated' : 'list_not_loaded'}
          error={error}
          onRetry={refetch}
        />
      )}
      <InfiniteScroll
        // The end marker is in view below the spinner, which must not count for the loaded list.
        key={String(isStarting)}
        data={data}
        loading={isStarting}
        hasMore={hasMore && !isStarting && !pageError}
        fetchMore={loadNextPage}
        loadingFetchMore={loadingFetchMore}
        refreshRows={pager.refreshRows}
        hideNoResults
        loaderText={<Translate id={loadingId} />}
        loadingMoreText={<Translate id={loadingMoreId} />}
        listItemComponent={children}
      />
      {!error && !isStarting && data?.length === 0 && <NoItemsInList labelId={emptyId} />}
      {pageError && (
        <LoadFailure labelId="rest_not_loaded" error={pageError} onRetry={loadNextPage} />
      )}
    </>
  );
}
