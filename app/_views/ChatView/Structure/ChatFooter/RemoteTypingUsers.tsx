import { Translate } from 'app/_translate';
import { useTypingUsersInRoomSubscription } from 'app/vantor/hooks/chat/subscriptions/useTypingUsersInRoomSubscription';
import { styled } from 'lib/styling';
import { useRoomContext } from '../../RoomContext';

/** Who else is typing. The line keeps its height while nobody is. */
export function RemoteTypingUsers() {
  const { roomId } = useRoomContext();
  const { typingUsers } = useTypingUsersInRoomSubscription({ roomId: roomId ?? 0 });
  return (
    <Strip>
      {typingUsers.map(({ id, displayName }) => (
        <Entry key={id}>
          <b>{displayName}</b> <Translate id="is_typing" />
        </Entry>
      ))}
    </Strip>
  );
}

const Strip = styled.div`
  display: flex;
  flex-wrap: wrap;
  column-gap: 0.75rem;
  min-width: 0;
  min-height: 1rem;
  margin-right: auto;
`;

const Entry = styled.span`
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;
