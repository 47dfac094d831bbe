/*
 * Lists the rows of the current search and covers the states around them: waiting, failed, empty,
 * and a next page that is loading or has failed. A pull, the split pane's signal, a post change
 * and the retry button all reload through the same `refetch`. Further pages go through
 * `loadNextPage` and have their own failure message below the rows.
 */
import { LoadFailure } from 'app/_components/LoadFailure';
import { LongList } from 'app/_components/LongList/LongList';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { ResultCount } from 'app/_components/ResultCount';
import { Translate } from 'app/_translate';
import { PostItem } from 'app/_views/ListViews/ListItems/Post/PostItem';
import { RoomItem } from 'app/_views/ListViews/ListItems/Room/RoomItem';
import { UserItem } from 'app/_views/ListViews/ListItems/User/UserItem';
import { useNextPage } from 'app/_views/ListViews/ListTypes/useNextPage';
import { usePullToReload } from 'app/_views/ListViews/ListTypes/usePullToReload';
import { useRefetchOnSignals } from 'app/_views/ListViews/ListTypes/useRefetchOnSignals';
import {
  useShouldRefetchList,
  useSplitPaneActions,
} from 'app/navigation/SplitPane/SplitPaneContext';
import { usePostChanges } from 'app/vantor/hooks/posts/subscriptions/usePostChanges';
import {
  isResultOfKind,
  type SearchResult,
  searchResultKey,
} from 'app/vantor/hooks/search/SearchResult';
import { Spinner } from 'lib/components/Loaders';
import { memo, useCallback } from 'react';
import { PostPlaceholder } from '../ListViews/ListItems/Base/PostPlaceholder/PostPlaceholder';
import { useSearchViewContextState } from './SearchViewContext/SearchViewContext';

/** A result's row. Results of unknown kinds are skipped. */
const PostComponentType = memo(({ result }: { result: SearchResult }) => {
  // The check also narrows the type, so that the result's fields can be spread as the props of its
  // row.
  if (isResultOfKind(result, 'post')) return <PostItem {...result} />;
  if (isResultOfKind(result, 'user')) return <UserItem {...result} />;
  if (isResultOfKind(result, 'room')) return <RoomItem {...result} />;
  return null;
});

/** The results of the current search, page by page. */
export function SearchResults() {
  const search = useSearchViewContextState();
  const { results, loading, loadingFetchMore, error, refetch: load } = search;
  const { setShouldRefetchList } = useSplitPaneActions();

  // The signal is cleared before loading, not after, so one that is raised during the load isn't
  // lost. The callback stays the same between renders as long as `load` does.
  const refetch = useCallback(() => {
    setShouldRefetchList(false);
    // A failure is rendered from `error`.
    return load().catch(() => {});
  }, [load, setShouldRefetchList]);
  usePullToReload(refetch);
  // Only changes in rooms that have a post among the results count. A post without a room is
  // matched as room 0.
  const changes = usePostChanges((roomId) =>
    (results ?? []).some(
      (result) => isResultOfKind(result, 'post') && (result.room?.id ?? 0) === roomId,
    ),
  );
  useRefetchOnSignals({ signals: [useShouldRefetchList(), changes], loading, refetch });
  const { pageError, loadNextPage } = useNextPage(search);

  // An empty list is truthy, so finding nothing counts as an answer. This says only that something
  // has arrived; `search.isAnswered` says whether it belongs to the latest search.
  const isAnswered = !loading && Boolean(results ?? error);
  // Rows already on screen stay during a reload, and the spinner appears only when there are none
  // to keep.
  if (!isAnswered && !results?.length) {
    return <Spinner size={40} isRelative text={<Translate id="loading_search_results" />} />;
  }
  // A failure may stand above older rows, but never beside the "no results" message. The count
  // waits for `search.isAnswered`, as the rows may still be those of the previous search.
  return (
    <>
      {error && <LoadFailure error={error} labelId="search_failed" onRetry={refetch} />}
      {!error && results?.length === 0 && <NoItemsInList labelId="search_no_results" />}
      {search.isAnswered && <ResultCount count={results?.length} hasMore={search.hasMore} />}
      <LongList
        items={results ?? []}
        keyOf={searchResultKey}
        refreshRows={search.refreshRows}
        renderItem={(result) => <PostComponentType result={result} />}
      />
      {loadingFetchMore && <PostPlaceholder />}
      {pageError && (
        <LoadFailure labelId="rest_not_loaded" error={pageError} onRetry={loadNextPage} />
      )}
    </>
  );
}
