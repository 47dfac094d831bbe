import { faRightToBracket } from '@fortawesome/free-solid-svg-icons';
import { Translate } from 'app/_translate';
import { useJoinRoom } from 'app/vantor/hooks/rooms/mutations/useJoinRoom';
import { Button } from 'lib/ui';

export function JoinRoomButton({ roomId }: { roomId: string }) {
  const { joinRoom, loading } = useJoinRoom({ roomId });
  return (
    <Button
      text={<Translate id="loop_join" />}
      loading={loading}
      rightIcon={loading ? null : faRightToBracket}
      onClick={joinRoom}
    />
  );
}
