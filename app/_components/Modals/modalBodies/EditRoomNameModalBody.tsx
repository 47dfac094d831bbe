/*
 * Renames a chat through a form that starts with the name on the server. The outer component waits
 * for the room; the inner one holds the draft, and on submit saves it and closes the dialog if
 * that worked.
 */
import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import { Input } from 'app/_components/FormElements/Input';
import { useTranslate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useEditRoomName } from 'app/vantor/hooks/rooms/mutations/useEditRoomName';
import { useRefreshRoom } from 'app/vantor/hooks/rooms/query/useRefreshRoom';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import type { SyntheticEvent } from 'react';
import { Action, Actions, QuestionBody } from './actions';

interface EditRoomNameProps {
  roomId: number;
  closeModal: () => void;
}

/** Renames a chat. */
export default function EditRoomNameModalBody(props: EditRoomNameProps) {
  const { data: room } = useRoom({ roomId: props.roomId });
  // The form is mounted only once the room has an id, so its draft starts from the loaded name and
  // not from an empty one. A chat without a name starts as an empty text.
  return room.id ? <NameForm {...props} name={room.name ?? ''} /> : null;
}

function NameForm({ roomId, name, closeModal }: EditRoomNameProps & { name: string }) {
  const { translate } = useTranslation();
  const refreshRoom = useRefreshRoom(roomId);
  const { fields, edit, save, isSaving } = useEditedRecord(
    { name },
    {
      name: `name of chat ${roomId}`,
      // Brings the server's name into the shape of the draft, so that the two can be compared
      // field by field.
      refresh: async () => {
        const latest = await refreshRoom();
        return latest && { name: latest.name ?? '' };
      },
    },
  );
  const { editRoomName } = useEditRoomName({ roomId });
  const label = useTranslate({ id: 'chat_name' });

  const submit = async (event: SyntheticEvent) => {
    event.preventDefault();
    // Sends the name from the record that save passes in. A falsy result leaves the dialog open
    // with the text still in it.
    if (await save((_changes, latest) => editRoomName(latest.name))) closeModal();
  };
  return (
    <QuestionBody>
      <form onSubmit={submit}>
        <Input
          aria-label={label}
          autoFocus
          value={fields.name}
          onChange={({ target }) => edit({ name: target.value })}
        />
        <Actions>
          <Action text={translate('submit_text')} loading={isSaving} />
        </Actions>
      </form>
    </QuestionBody>
  );
}
