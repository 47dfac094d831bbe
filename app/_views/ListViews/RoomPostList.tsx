import { MakeFloatingActionWrapper } from 'app/_components/FloatingActions';
import {
  ScrollAdjustableTabHeader,
  ScrollAdjustableTabHeaderVisibilityContextProvider,
} from 'app/_components/ScrollAdjustableTabHeader/ScrollAdjustableTabHeaderIndex';
import { useLocationSearchParams } from 'app/_helpers/hooks/useLocationSearchParams';
import { Translate } from 'app/_translate';
import { RoomSubscribeButton } from 'app/_views/RoomViews/RoomSubscribeButton';
import { NotBuiltYet } from 'app/navigation/routing/NotBuiltYet';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { styled } from 'lib/styling';
import { RoomListHeader } from './ListHeaders/RoomListHeader';
import { ListContent } from './ListTypes/ListContent';
import { ListPlaceholder } from './ListTypes/ListPlaceholder';
import { RoomList } from './ListTypes/RoomList';
import { useRoomPostListContext } from './RoomPostListContext/RoomPostListContext';

/** The left side of a room's screen: its posts, members and settings. */
export function RoomPostList() {
  const { roomId, roomName, subscribed, selectedTab, renderComponent } = useRoomPostListContext();
  const { searchString } = useLocationSearchParams();
  const tabs = [
    {
      id: 'posts',
      label: <Translate id="posts" />,
      component: renderComponent ? (
        <RoomList roomId={roomId} />
      ) : (
        <ListContent>
          <ListPlaceholder labelId="loading_posts" />
        </ListContent>
      ),
      route: `/rooms/${roomId}${searchString}`,
    },
    {
      id: 'members',
      label: <Translate id="members" />,
      component: <NotBuiltYet />,
      route: `/rooms/${roomId}/members${searchString}`,
    },
    {
      id: 'room-details',
      label: <Translate id="settings" />,
      component: <NotBuiltYet />,
      route: `/rooms/${roomId}/details${searchString}`,
    },
  ];
  return (
    <ScrollAdjustableTabHeaderVisibilityContextProvider key={roomId}>
      <Pane>
        <ScrollAdjustableTabHeader
          headerComponent={<RoomListHeader {...{ roomId, roomName, subscribed }} />}
          tabs={tabs}
          defaultSelected={selectedTab}
        />
        {renderComponent && (
          <MakeFloatingActionWrapper>
            <RoomSubscribeButton roomId={parseId(roomId)} subscribed={subscribed} noText />
          </MakeFloatingActionWrapper>
        )}
      </Pane>
    </ScrollAdjustableTabHeaderVisibilityContextProvider>
  );
}

const Pane = styled.div`
  position: relative;
  height: 100%;
`;
