import { LoadFailure } from 'app/_components/LoadFailure';
import { useReportFirstList } from 'app/_helpers/firstList';
import type { PhraseId } from 'app/_translate';
import { PostPlaceholder } from 'app/_views/ListViews/ListItems/Base/PostPlaceholder/PostPlaceholder';
import {
  useShouldRefetchList,
  useSplitPaneActions,
} from 'app/navigation/SplitPane/SplitPaneContext';
import { usePostListRefetchContext } from 'app/vantor/hooks/posts/PostListRefetchContext/PostListRefetchContext';
import { type PostListType, postListKey } from 'app/vantor/hooks/posts/query/postListRequest';
import { usePostList } from 'app/vantor/hooks/posts/query/usePostList';
import { styled } from 'lib/styling';
import { useCallback, useMemo } from 'react';
import { ALL_FOLDERS } from '../../RoomPostListContext/roomUrl';
import { ListPlaceholder } from '../ListPlaceholder';
import { UpdatedListLabel } from '../UpdatedListLabel';
import { useNextPage } from '../useNextPage';
import { usePullToReload } from '../usePullToReload';
import { useRefetchOnSignals } from '../useRefetchOnSignals';
import { HomefeedHighlights } from './HomefeedHighlights';
import { Posts } from './Posts';

/** A post leaves these lists as soon as it loses the flag, say because it was published. */
const draftFlags: Partial<Record<PostListType, 'draft' | 'scheduledDraft'>> = {
  drafts: 'draft',
  scheduledPostDrafts: 'scheduledDraft',
};

interface PostListProps {
  type: PostListType;
  /** The room or member whose posts these are. */
  id?: number | string;
  searchValue?: string;
  /** Only what the member has not read. */
  showUnread?: boolean;
  /** The chosen folder of a room. */
  folderValue?: number | string;
  /** A query string that narrows the list further. */
  extraParams?: string;
  /** Adds space for floating buttons below the last row. */
  padded?: boolean;
  /** What it says if it is empty without any filter. */
  emptyId?: PhraseId;
  /** Refetches the list whenever it changes: a signal, or the sum of several. */
  shouldRefetch?: number;
}

/** A paginated list of posts of any type, for the left side of a split pane. */
export function PostList({ padded = false, shouldRefetch, emptyId, ...request }: PostListProps) {
  const { type, id, searchValue, showUnread, folderValue, extraParams } = request;
  const isInFolder = Boolean(folderValue) && folderValue !== ALL_FOLDERS;
  const isFiltered = Boolean(searchValue || showUnread || isInFolder || extraParams);
  const list = usePostList({
    ...request,
    folderValue: folderValue ? String(folderValue) : undefined,
  });
  const { postList, homefeedHighlights: highlights, loading, error, loadingFetchMore } = list;
  const shouldRefetchList = useShouldRefetchList();
  const { setShouldRefetchList } = useSplitPaneActions();
  const status = usePostListRefetchContext()?.getPostListRefetchStatus({
    key: postListKey(request),
  });

  const { refetch: load } = list;
  /** The rejection can be ignored: a failure is rendered from `error`. */
  const refetch = useCallback(() => load().catch(() => {}), [load]);
  const reload = useCallback(() => {
    setShouldRefetchList(false);
    return refetch();
  }, [refetch, setShouldRefetchList]);

  useReportFirstList(!loading);
  usePullToReload(refetch);
  useRefetchOnSignals({
    signals: [shouldRefetch, status?.shouldRefetch && status, shouldRefetchList],
    loading,
    refetch: reload,
  });
  const { pageError, loadNextPage } = useNextPage(list);
  const flag = draftFlags[type];
  const posts = useMemo(
    () => postList?.filter((post) => !flag || post[flag]) ?? [],
    [postList, flag],
  );

  if (error && !postList) return <LoadFailure error={error} onRetry={refetch} />;
  if (loading && !postList) return <ListPlaceholder labelId="loading_posts" />;
  return (
    <List padded={padded}>
      {highlights && <HomefeedHighlights highlights={highlights} />}
      {error ? (
        <LoadFailure error={error} labelId="list_not_updated" onRetry={refetch} />
      ) : (
        <UpdatedListLabel type={type} roomId={id} refetch={refetch} loading={loading} />
      )}
      <Posts
        key={JSON.stringify(request)}
        postList={posts}
        refreshRows={list.refreshRows}
        emptyId={isFiltered ? 'no_results_found' : emptyId}
      />
      {loadingFetchMore && <PostPlaceholder />}
      {pageError && (
        <LoadFailure labelId="rest_not_loaded" error={pageError} onRetry={loadNextPage} />
      )}
    </List>
  );
}

const List = styled('div', { shouldForwardProp: (name) => name !== 'padded' })<{ padded: boolean }>`
  padding-bottom: ${({ padded }) => (padded ? '3rem' : 0)};
`;
