import { Input } from 'app/_components/FormElements/Input';
import { useTranslate } from 'app/_translate';
import { useEditRoomName } from 'app/vantor/hooks/rooms/mutations/useEditRoomName';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import type { SyntheticEvent } from 'react';
import { Action, Actions, QuestionBody } from './actions';

interface EditRoomNameProps {
  roomId: number;
  closeModal: () => void;
}

/** Renames a chat. */
export default function EditRoomNameModalBody({ roomId, closeModal }: EditRoomNameProps) {
  const { data: room } = useRoom({ roomId });
  const { editRoomName, loading } = useEditRoomName({ roomId });
  const label = useTranslate({ id: 'chat_name' });
  if (!room.id) return null;

  const submit = async (event: SyntheticEvent<HTMLFormElement>) => {
    event.preventDefault();
    await editRoomName(String(new FormData(event.currentTarget).get('roomName')));
    closeModal();
  };
  return (
    <QuestionBody>
      <form onSubmit={submit}>
        <Input name="roomName" aria-label={label} defaultValue={room.name} autoFocus />
        <Actions>
          <Action text="Submit" loading={loading} />
        </Actions>
      </form>
    </QuestionBody>
  );
}
