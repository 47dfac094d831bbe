import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { Input } from 'app/_components/FormElements/Input';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { history } from 'app/_helpers/history';
import { useIsMounted } from 'app/_helpers/hooks/useIsMounted';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useFinishInputs } from 'app/_helpers/unsavedWork/pendingInputs';
import { useUnsavedState } from 'app/_helpers/unsavedWork/useUnsavedState';
import { Translate } from 'app/_translate';
import { SearchEntityType } from 'app/types';
import { useCreateChatRoom } from 'app/vantor/hooks/rooms/mutations/useCreateChatRoom';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { flushSync } from 'react-dom';
import { Action, Actions, QuestionBody } from './actions';

interface ChatRoomCreatorProps {
  /** A direct message has no name, and one other member. */
  isDM?: boolean;
  closeModal: () => void;
}

const EMPTY = { name: '', users: [] as SearchEntity[] };

/** Creates a chat and opens it. */
export default function ChatRoomCreatorModalBody({
  isDM = false,
  closeModal,
}: ChatRoomCreatorProps) {
  const { createChatRoom, loading } = useCreateChatRoom();
  const { enqueueSnackbar } = useSnackbar();
  const [chat, setChat] = useUnsavedState(isDM ? 'new direct message' : 'new chat', EMPTY);
  const latest = useLatest(chat);
  const finishInputs = useFinishInputs();
  const isMounted = useIsMounted();

  const create = async () => {
    if (loading || !finishInputs()) return;
    const { name, users } = latest.current;
    const userIds = users.map(({ id }) => id.slice(id.indexOf('-') + 1));
    const { data } = await createChatRoom(isDM, name, userIds);
    if (!data?.createChatRoom) return;
    enqueueSnackbar(
      <Translate
        id={isDM ? 'direct_message_created' : 'chat_created'}
        extraProps={{ name: data.createChatRoom.name }}
      />,
      {
        anchorOrigin: { vertical: 'top', horizontal: 'center' },
      },
    );
    // Whoever has closed the dialog meanwhile is busy with something else.
    if (!isMounted()) return;
    // At once, or the navigation would ask about what was entered here.
    flushSync(closeModal);
    // The chat may take a moment to load, and Enter would open this dialog again.
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
    void history.push(`/rooms/${data.createChatRoom.id}/chat`, { isNew: true });
  };
  return (
    <QuestionBody>
      <div inert={loading}>
        {!isDM && (
          <Input
            label={<Translate id="chat_name" />}
            value={chat.name}
            onChange={({ target }) => setChat({ ...chat, name: target.value })}
            padded
            autoFocus
          />
        )}
        <AsyncSearchAutoComplete
          type={SearchEntityType.user}
          label={<Translate id="members" />}
          multiple={!isDM}
          value={chat.users}
          onStateChange={(users) => setChat({ ...chat, users })}
        />
      </div>
      <Actions>
        <Action text={<Translate id="confirm" />} loading={loading} onClick={create} />
      </Actions>
    </QuestionBody>
  );
}
