/*
 * Renders a paged list from its rows and the state of its pager, with a button below that fetches
 * the next page. An error doesn't remove the rows: the failure notice stands above them, and its
 * wording depends on whether there are any. A failed first load thus offers a retry without also
 * claiming that the list is empty.
 */
import { LoadFailure } from 'app/_components/LoadFailure';
import { LongList } from 'app/_components/LongList/LongList';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { type PhraseId, Translate } from 'app/_translate';
import { Spinner } from 'lib/components/Spinner';
import { Button } from 'lib/ui';
import { type ReactNode, useRef } from 'react';
import { PostPlaceholder } from '../ListViews/ListItems/Base/PostPlaceholder/PostPlaceholder';

/** What a data hook on `useCursorPager` returns. */
export interface Pager {
  loading: boolean;
  error?: { message: string };
  hasMore: boolean;
  loadingFetchMore: boolean;
  fetchMore: () => Promise<unknown>;
  refetch: () => Promise<unknown>;
  refreshRows: ((rowsOnScreen: readonly unknown[]) => void) | undefined;
}

interface PagedRowsProps<Row> {
  rows: readonly Row[];
  pager: Pager;
  loadMoreId: PhraseId;
  children: (row: Row) => ReactNode;
}

/** A dashboard's list in all its states: loading, failed, empty, or rows with "Load more". */
export function PagedRows<Row extends { id: number }>({
  rows,
  pager,
  loadMoreId,
  children,
}: PagedRowsProps<Row>) {
  const { loading, error, refetch, refreshRows } = pager;
  // Only an empty list gives way to the spinner; rows that are already there stay on screen during
  // a reload.
  if (loading && rows.length === 0) return <Spinner isRelative size={100} />;
  return (
    <>
      {error && (
        <LoadFailure
          error={error}
          labelId={rows.length ? 'list_not_updated' : 'list_not_loaded'}
          onRetry={refetch}
        />
      )}
      {rows.length === 0 && !error && <NoItemsInList isFiltered />}
      <LongList items={rows} refreshRows={refreshRows} renderItem={children} />
      <FetchMore {...pager} labelId={loadMoreId} />
    </>
  );
}

function FetchMore({
  hasMore,
  loadingFetchMore,
  fetchMore,
  labelId,
}: Pager & { labelId: PhraseId }) {
  // A failed page is reported here as a message, apart from the pager's own `error`.
  const { enqueueMessageOf } = useErrorSnackbar();
  // Wraps both the button and the placeholder, so it stays mounted while they swap and can hold
  // the focus. Its `tabIndex` of -1 allows focus from code without adding a tab stop.
  const slot = useRef<HTMLDivElement>(null);
  const loadMore = () => {
    // The placeholder replaces the button, which would drop the focus to the top of the page.
    slot.current?.focus({ preventScroll: true });
    fetchMore().catch(enqueueMessageOf);
  };
  return (
    <div ref={slot} tabIndex={-1} style={{ outline: 0 }}>
      {loadingFetchMore ? (
        <PostPlaceholder />
      ) : (
        hasMore && <Button center text={<Translate id={labelId} />} onClick={loadMore} />
      )}
    </div>
  );
}
