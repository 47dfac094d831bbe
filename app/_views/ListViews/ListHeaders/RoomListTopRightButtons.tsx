import { useRestoreFocus } from 'app/_helpers/hooks/useRestoreFocus';
import { RoomSubscribeButton } from 'app/_views/RoomViews/RoomSubscribeButton';
import { useRoom } from 'app/vantor/hooks/rooms';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { styled } from 'lib/styling';
import { JoinRoomButton } from './JoinRoomButton';

interface RoomListTopRightButtonsProps {
  roomId: string;
  subscribed: boolean;
}

/** What a member can do with a room: join it first, then follow it. */
export function RoomListTopRightButtons({ roomId, subscribed }: RoomListTopRightButtonsProps) {
  const id = parseId(roomId);
  const { isMember } = useRoom({ roomId: id }).data;
  const row = useRestoreFocus(isMember);
  return (
    <Row ref={row}>
      {isMember ? (
        <RoomSubscribeButton roomId={id} subscribed={subscribed} />
      ) : (
        <JoinRoomButton roomId={roomId} />
      )}
    </Row>
  );
}

const Row = styled.div`
  display: flex;
  width: fit-content;
`;
