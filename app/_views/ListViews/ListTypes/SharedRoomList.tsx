import { LoadFailure } from 'app/_components/LoadFailure';
import { LongList } from 'app/_components/LongList/LongList';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { Translate } from 'app/_translate';
import { type RoomListType, useRoomList } from 'app/vantor/hooks/rooms/query/useRoomList';
import { Spinner } from 'lib/components/Loaders';
import { styled } from 'lib/styling';
import { PostPlaceholder } from '../ListItems/Base/PostPlaceholder/PostPlaceholder';
import { RoomItem } from '../ListItems/Room/RoomItem';
import { useNextPage } from './useNextPage';

interface SharedRoomListProps {
  userId: string | number;
  type?: RoomListType | '';
}

/** A member's rooms, chats or completed courses. */
export function SharedRoomList({ userId, type = '' }: SharedRoomListProps) {
  const list = useRoomList({ userId, type }, 'cache-and-network');
  const { roomList, loading, error, loadingFetchMore, refetch } = list;
  const { pageError, loadNextPage } = useNextPage(list);

  if (loading && !roomList) return <Spinner size={100} isRelative />;
  if (error && !roomList) return <LoadFailure error={error} onRetry={refetch} />;
  if (roomList?.length === 0) return <NoItemsInList />;
  return (
    <List>
      {loadingFetchMore && <Spinner size={30} isRelative text={<Translate id="updating_list" />} />}
      <LongList
        items={roomList ?? []}
        refreshRows={list.refreshRows}
        renderItem={(room) => <RoomItem {...room} />}
      />
      {loadingFetchMore && <PostPlaceholder />}
      {pageError && (
        <LoadFailure labelId="rest_not_loaded" error={pageError} onRetry={loadNextPage} />
      )}
    </List>
  );
}

const List = styled.div`
  text-align: left;
`;
