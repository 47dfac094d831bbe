import { useRestoreFocus } from 'app/_helpers/hooks/useRestoreFocus';
import { useRoomEditorContext, ViewTypes } from 'app/_views/RoomEditor/RoomEditorContext';
import { RoomSettingsButton } from 'app/_views/RoomEditor/RoomSettingsButton';
import { RoomSubscribeButton } from 'app/_views/RoomViews/RoomSubscribeButton';
import { useIsRoomAdmin } from 'app/vantor/hooks/rooms/query/useIsRoomAdmin';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { styled } from 'lib/styling';
import { JoinRoomButton } from './JoinRoomButton';

interface RoomListTopRightButtonsProps {
  roomId: string;
  subscribed: boolean;
}

/** What a member can do with a room: edit it, join it, follow it. Empty while editing. */
export function RoomListTopRightButtons({ roomId, subscribed }: RoomListTopRightButtonsProps) {
  const id = parseId(roomId);
  const { isMember } = useRoom({ roomId: id }).data;
  const isRoomAdmin = useIsRoomAdmin({ roomId });
  const view = useRoomEditorContext()?.currentView ?? ViewTypes.view;
  const row = useRestoreFocus(isMember);
  return (
    <Row ref={row}>
      {isRoomAdmin && <RoomSettingsButton />}
      {view === ViewTypes.view &&
        (isMember ? (
          <RoomSubscribeButton roomId={id} subscribed={subscribed} />
        ) : (
          <JoinRoomButton roomId={roomId} />
        ))}
    </Row>
  );
}

const Row = styled.div`
  display: flex;
  gap: 0.5rem;
  width: fit-content;
`;
