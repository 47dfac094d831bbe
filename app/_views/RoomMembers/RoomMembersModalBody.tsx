/*
 * Shows a room's members as a searchable list that loads further pages on scrolling. The text from
 * `useMemberFilter` goes into the list query, and the subscription's change events lead to a
 * delayed refetch of it. Failures of the list and of a further page are kept apart, each with its
 * own message and retry.
 */
import { InfiniteScroll } from 'app/_components/InfiniteScroll/InfiniteScroll';
import { useRetryablePage } from 'app/_components/InfiniteScroll/useRetryablePage';
import { LoadFailure } from 'app/_components/LoadFailure';
import { scrollHeight } from 'app/_components/Modals/scrollHeight';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { Translate } from 'app/_translate';
import { UserItem } from 'app/_views/ListViews/ListItems/User/UserItem';
import { useRefetchOnSignals } from 'app/_views/ListViews/ListTypes/useRefetchOnSignals';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { useUserList } from 'app/vantor/hooks/user/query/useUserList';
import { useUserListSubscription } from 'app/vantor/hooks/user/subscriptions/useUserListSubscription';
import { styled } from 'lib/styling';
import { useEffect, useState } from 'react';
import { PostPlaceholder } from '../ListViews/ListItems/Base/PostPlaceholder/PostPlaceholder';
import { AddViewRoomMembers } from './AddViewRoomMembers';
import { MemberFilter, useMemberFilter } from './MemberFilter';

interface RoomMembersModalBodyProps {
  roomId: number;
  isRoomAdmin: boolean;
  /** Shown until the room has loaded. */
  totalMembers?: number;
}

/** Milliseconds between a change event and the list's refetch. */
const REFETCH_DELAY = 1000;

/** A room's members with their presence, and for its owners the controls to manage them. */
export default function RoomMembersModalBody({
  roomId,
  isRoomAdmin,
  totalMembers,
}: RoomMembersModalBodyProps) {
  const room = useRoom({ roomId });
  const filter = useMemberFilter();
  // Without a search text, `filters` is an empty object, so the query carries no `searchValue`.
  const list = useUserList({ id: roomId, filters: filter.filters });
  const { userList, loading, error, hasMore, loadingFetchMore, refetch } = list;
  const { pageError, loadNextPage } = useRetryablePage(list.fetchMore);

  const { userListHasChanged } = useUserListSubscription({ roomId });
  // The last change value that stayed the same for `REFETCH_DELAY`. The refetch follows this one,
  // not the raw events.
  const [settledChange, setSettledChange] = useState(0);
  useEffect(() => {
    // Each new event restarts the wait, so a burst leads to one update: with events at 0, 400 and
    // 900 ms, the value settles at 1900 ms.
    const timer = setTimeout(() => setSettledChange(userListHasChanged), REFETCH_DELAY);
    // Also stops a pending timer when the dialog closes.
    return () => clearTimeout(timer);
  }, [userListHasChanged]);
  useRefetchOnSignals({
    signals: [settledChange],
    loading,
    refetch,
  });

  // A direct message takes nobody in.
  const mayAdd = isRoomAdmin && room.data.type !== 'directMessage';
  const loadingText = <Translate id="loading_members" />;
  // Rows that are already there stay visible during a refetch and after a failed one, since the
  // loader needs a missing `userList` and the error merely adds a message above. After a page
  // error, `hasMore` is passed as false, so scrolling doesn't repeat the failing request; the
  // retry below the list does. The count prefers the loaded room's number, even 0, over the
  // `totalMembers` prop.
  return (
    <Box>
      <AddViewRoomMembers isAdmin={mayAdd} roomId={roomId} />
      <MemberFilter total={room.data.totalMembers ?? totalMembers} filter={filter} />
      {error && (
        <LoadFailure
          error={error}
          labelId={userList ? 'list_not_updated' : 'list_not_loaded'}
          onRetry={refetch}
        />
      )}
      <InfiniteScroll
        hideNoResults
        data={userList}
        loading={loading && !userList}
        hasMore={hasMore && !pageError}
        fetchMore={loadNextPage}
        loadingFetchMore={loadingFetchMore}
        refreshRows={list.refreshRows}
        loaderText={loadingText}
        loadingMoreText={loadingText}
        listItemComponent={(user) => <UserItem {...user} roomId={roomId} showOnlinePresence />}
      />
      {userList?.length === 0 && <NoItemsInList />}
      {loadingFetchMore && <PostPlaceholder />}
      {pageError && (
        <LoadFailure labelId="rest_not_loaded" error={pageError} onRetry={loadNextPage} />
      )}
    </Box>
  );
}

/** The padding keeps the cards' shadows inside the scrolling area. */
const Box = styled.div`
  box-sizing: border-box;
  overflow-y: auto;
  padding: 0.25rem;
  width: 32rem;
  max-width: 100%;
  max-height: ${scrollHeight('10rem')};
`;
