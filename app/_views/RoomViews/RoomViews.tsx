import { ScrollAdjustableTabHeader } from 'app/_components/ScrollAdjustableTabHeader/ScrollAdjustableTabHeader';
import { useHistory } from 'app/_helpers/history';
import { RoomListHeader } from 'app/_views/ListViews/ListHeaders/RoomListHeader';
import { ListContent } from 'app/_views/ListViews/ListTypes/ListContent';
import { PostList } from 'app/_views/ListViews/ListTypes/PostList';
import { OpenPost } from 'app/_views/PostViews/OpenPost';
import { usePostRouting } from 'app/_views/PostViews/usePostRouting';
import { routes } from 'app/navigation/routes';
import { matchRoute } from 'app/navigation/routing/matchRoute';
import { NotBuiltYet } from 'app/navigation/routing/NotBuiltYet';
import { SplitPane } from 'app/navigation/SplitPane';
import { PostListType } from 'app/vantor/hooks/posts';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';

const POST_LIST_PATHS = [routes.roomPost, `${routes.room}/posts`, routes.room];

/** A room's posts, with the open one beside them. The room's other pages aren't implemented yet. */
export default function RoomViews() {
  const { pathname } = useHistory().location;
  const { roomId, isValidPostId } = usePostRouting();
  if (!roomId || !POST_LIST_PATHS.some((path) => matchRoute(path, pathname)))
    return <NotBuiltYet />;
  return (
    <SplitPane
      listComponent={<RoomPosts key={roomId} roomId={roomId} />}
      detailsComponent={isValidPostId && <OpenPost />}
    />
  );
}

function RoomPosts({ roomId }: { roomId: number }) {
  const { name = '', isSubscribed = false } = useRoom({ roomId }).data;
  return (
    <ScrollAdjustableTabHeader
      headerComponent={
        <RoomListHeader roomId={String(roomId)} roomName={name} subscribed={isSubscribed} />
      }
      contentComponent={
        <ListContent>
          <PostList type={PostListType.rooms} id={roomId} padded />
        </ListContent>
      }
    />
  );
}
