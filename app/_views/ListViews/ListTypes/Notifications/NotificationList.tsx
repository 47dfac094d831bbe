import { LoadFailure } from 'app/_components/LoadFailure';
import { LongList } from 'app/_components/LongList/LongList';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { useReportFirstList } from 'app/_helpers/firstList';
import { PostPlaceholder } from 'app/_views/ListViews/ListItems/Base/PostPlaceholder/PostPlaceholder';
import {
  NotificationListType,
  useNotificationList,
} from 'app/vantor/hooks/notifications/query/useNotificationList';
import { styled } from 'lib/styling';
import { useCallback, useState } from 'react';
import { ListPlaceholder } from '../ListPlaceholder';
import { UpdatedListLabel } from '../UpdatedListLabel';
import { useNextPage } from '../useNextPage';
import { usePullToReload } from '../usePullToReload';
import { useRefetchOnSignals } from '../useRefetchOnSignals';
import { NotificationItem } from './NotificationItem';

interface NotificationListProps {
  showOnlyUnread: boolean;
  /** Refetches the list whenever it changes: a signal, or the sum of several. */
  shouldRefetch?: number;
}

/** Estimated row height in pixels, including the footer. */
const USUAL_HEIGHT = 148;

/** The member's notifications, newest first. */
export function NotificationList({ showOnlyUnread, shouldRefetch }: NotificationListProps) {
  const list = useNotificationList({
    type: NotificationListType.priority,
    showUnread: showOnlyUnread,
  });
  const { notificationList, loading, error, loadingFetchMore, refetch: load } = list;
  /** The rejection can be ignored: a failure is rendered from `error`. */
  const refetch = useCallback(() => load().catch(() => {}), [load]);

  /** A list cached at mount may be stale: nothing was subscribed while another tab was shown. */
  const [isFromEarlier] = useState(Boolean(notificationList));

  usePullToReload(refetch);
  useReportFirstList(!loading);
  useRefetchOnSignals({
    signals: [shouldRefetch, isFromEarlier],
    loading,
    refetch,
  });
  const { pageError, loadNextPage } = useNextPage(list);

  if (error && !notificationList) return <LoadFailure error={error} onRetry={refetch} />;
  if (loading && !notificationList) return <ListPlaceholder labelId="loading_notifications" />;
  return (
    <List>
      {error ? (
        <LoadFailure error={error} labelId="list_not_updated" onRetry={refetch} />
      ) : (
        <UpdatedListLabel type="notifications" refetch={refetch} loading={loading} />
      )}
      {notificationList?.length ? (
        <LongList
          items={notificationList}
          estimatedHeight={USUAL_HEIGHT}
          wholeUpTo={0}
          refreshRows={list.refreshRows}
          renderItem={(notification) => <NotificationItem {...notification} />}
        />
      ) : (
        <NoItemsInList isFiltered={showOnlyUnread} />
      )}
      {loadingFetchMore && <PostPlaceholder />}
      {pageError && (
        <LoadFailure labelId="rest_not_loaded" error={pageError} onRetry={loadNextPage} />
      )}
    </List>
  );
}

const List = styled.div`
  padding-bottom: 3rem;
`;
