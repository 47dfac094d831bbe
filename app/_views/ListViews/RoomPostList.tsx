import { MakeFloatingActionWrapper } from 'app/_components/FloatingActions/MakeFloatingActionWrapper';
import { ScrollAdjustableTabHeader } from 'app/_components/ScrollAdjustableTabHeader/ScrollAdjustableTabHeader';
import { ScrollAdjustableTabHeaderVisibilityContextProvider } from 'app/_components/ScrollAdjustableTabHeader/VisibilityContext';
import { useLocationSearchParams } from 'app/_helpers/hooks/useLocationSearchParams';
import { Translate } from 'app/_translate';
import { useRoomEditorContext, ViewTypes } from 'app/_views/RoomEditor/RoomEditorContext';
import { RoomSettingsButton } from 'app/_views/RoomEditor/RoomSettingsButton';
import { RoomSubscribeButton } from 'app/_views/RoomViews/RoomSubscribeButton';
import { useIsRoomAdmin } from 'app/vantor/hooks/rooms/query/useIsRoomAdmin';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { styled } from 'lib/styling';
import { RoomListHeader } from './ListHeaders/RoomListHeader';
import { ListContent } from './ListTypes/ListContent';
import { ListPlaceholder } from './ListTypes/ListPlaceholder';
import { RoomInfo } from './ListTypes/RoomInfo/RoomInfo';
import { RoomList } from './ListTypes/RoomList';
import { UserList } from './ListTypes/UserList';
import { useRoomPostListContext } from './RoomPostListContext/RoomPostListContext';

/** The left side of a room's screen: its posts, members and settings. */
export function RoomPostList() {
  const { roomId, roomName, subscribed, selectedTab, renderComponent } = useRoomPostListContext();
  const { searchString } = useLocationSearchParams();
  const isRoomAdmin = useIsRoomAdmin({ roomId });
  const view = useRoomEditorContext()?.currentView ?? ViewTypes.view;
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
      disabled: view !== ViewTypes.view,
    },
    {
      id: 'members',
      label: <Translate id="members" />,
      component: <UserList roomId={roomId} />,
      route: `/rooms/${roomId}/members${searchString}`,
      disabled: view === ViewTypes.editSettings,
    },
    {
      id: 'room-details',
      label: <Translate id="settings" />,
      component: <RoomInfo />,
      route: `/rooms/${roomId}/details${searchString}`,
      disabled: view === ViewTypes.editMembers,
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
            <Buttons>
              {isRoomAdmin && <RoomSettingsButton />}
              {view === ViewTypes.view && (
                <RoomSubscribeButton roomId={parseId(roomId)} subscribed={subscribed} noText />
              )}
            </Buttons>
          </MakeFloatingActionWrapper>
        )}
      </Pane>
    </ScrollAdjustableTabHeaderVisibilityContextProvider>
  );
}

/** Outlined buttons are transparent, and the list would show through them. */
const Buttons = styled.div`
  display: flex;
  gap: 0.5rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
`;

const Pane = styled.div`
  position: relative;
  height: 100%;
`;
