import { keyframes } from '@emotion/react';
import { LoadFailure } from 'app/_components/LoadFailure';
import { LongList } from 'app/_components/LongList/LongList';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { Translate } from 'app/_translate';
import { AddViewRoomMembers } from 'app/_views/RoomEditor/AddViewRoomMembers';
import { MemberFilter, useMemberFilter } from 'app/_views/RoomMembers/MemberFilter';
import { useIsRoomAdmin } from 'app/vantor/hooks/rooms/query/useIsRoomAdmin';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useUserList } from 'app/vantor/hooks/user/query/useUserList';
import { useUserListSubscription } from 'app/vantor/hooks/user/subscriptions/useUserListSubscription';
import { Spinner } from 'lib/components/Loaders';
import { styled } from 'lib/styling';
import { ErrorBoundary } from 'lib/ui';
import { PostPlaceholder } from '../ListItems/Base/PostPlaceholder/PostPlaceholder';
import { UserItem } from '../ListItems/User/UserItem';
import { ListContent } from './ListContent';
import { useNextPage } from './useNextPage';
import { useRefetchOnSignals } from './useRefetchOnSignals';

/** The members tab of a room. */
export function UserList({ roomId }: { roomId: string }) {
  const { totalMembers } = useRoom({ roomId: parseId(roomId) }).data;
  const isAdmin = useIsRoomAdmin({ roomId });
  const filter = useMemberFilter();
  const list = useUserList({ id: roomId, filters: filter.filters });
  const { userList, loading, error, loadingFetchMore, refetch } = list;
  const { pageError, loadNextPage } = useNextPage(list);

  const { userListHasChanged } = useUserListSubscription({ roomId });
  useRefetchOnSignals({
    signals: [userListHasChanged],
    loading,
    refetch,
  });

  return (
    <Appearing>
      <ErrorBoundary>
        <AddViewRoomMembers isAdmin={isAdmin} />
        <MemberFilter total={totalMembers} filter={filter} />
        {error && (
          <LoadFailure
            error={error}
            labelId={userList ? 'list_not_updated' : 'list_not_loaded'}
            onRetry={refetch}
          />
        )}
        {loading && !userList && (
          <Spinner size={40} isRelative text={<Translate id="loading_members" />} />
        )}
        {userList && (
          <LongList
            items={userList}
            refreshRows={list.refreshRows}
            renderItem={(user) => <UserItem {...user} />}
          />
        )}
        {userList?.length === 0 && <NoItemsInList isFiltered={Boolean(filter.text)} />}
        {loadingFetchMore && <PostPlaceholder />}
        {pageError && (
          <LoadFailure labelId="rest_not_loaded" error={pageError} onRetry={loadNextPage} />
        )}
      </ErrorBoundary>
    </Appearing>
  );
}

const appear = keyframes`from { opacity: 0; }`;

const Appearing = styled(ListContent)`
  padding-bottom: 3rem;
  @media (prefers-reduced-motion: no-preference) {
    animation: ${appear} 350ms;
  }
`;
