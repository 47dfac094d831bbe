import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { useDialogTitleId } from 'app/_components/Modals/DialogTitleId';
import { Action, Actions } from 'app/_components/Modals/modalBodies/actions';
import { carriedContent } from 'app/_components/Post/PostContext/carriedContent';
import type { PostContextValue } from 'app/_components/Post/PostContext/PostContext';
import { type PostEditorState, PostMode } from 'app/_components/Post/PostContext/types';
import { useDiscardDraft } from 'app/_components/Post/useDiscardDraft';
import { Translate } from 'app/_translate';
import { SearchEntityType } from 'app/types';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { styled, T6 } from 'lib/styling';
import { ErrorBanner } from 'lib/ui';
import { useState } from 'react';
import { chosenId, type Folder } from '../Destination/destinationRules';
import type { RoomChange } from '../Destination/useChangeLockedRoom';
import { FolderAutocomplete } from './FolderAutocomplete';

interface ChangeLockedRoomProps {
  state: PostEditorState;
  saved: KnownPost | null;
  mode: PostMode;
  onRoomChange: (change: RoomChange) => void;
  getDraftCheck: () => ReturnType<PostContextValue['getDraftCheck']>;
  onDiscardCallback?: () => void;
  closeModal: () => void;
}

const FILTERS = { roomsICanPostIn: 1 };

/** Moves a post to another room. A folder with another form needs a new draft. */
export default function ChangeLockedRoomModalBody({
  state,
  saved,
  mode,
  onRoomChange,
  getDraftCheck,
  onDiscardCallback,
  closeModal,
}: ChangeLockedRoomProps) {
  const titleId = useDialogTitleId();
  const discardDraft = useDiscardDraft();
  const [isDeleting, setDeleting] = useState(false);
  const [roomId, setRoomId] = useState<number | null>(null);
  /** The chosen folder, if the post can't simply move there. */
  const [otherFolder, setOtherFolder] = useState<Folder>();
  /** A private draft has already been deleted by the conversion, so it can never just move. */
  const wasPrivate = Boolean(saved?.isPrivate);

  function chooseFolder(folder?: Folder) {
    const isSameForm = folder?.form?.id === (state.formId ?? saved?.form?.id);
    if (!roomId || !folder || !isSameForm || wasPrivate) return setOtherFolder(folder);
    onRoomChange({ roomId, folderId: folder.id });
    closeModal();
  }

  async function startOver() {
    if (!roomId || !otherFolder) return;
    const content = wasPrivate ? carriedContent({ state, saved }) : undefined;
    const isKnown = getDraftCheck();
    onRoomChange({ roomId, folderId: otherFolder.id, shouldReset: true, content });
    setDeleting(true);
    // If this fails, the old draft merely stays in the drafts list.
    if (saved && !wasPrivate) await discardDraft(saved.id, isKnown).catch(markHandled);
    closeModal();
  }

  function discard() {
    onDiscardCallback?.();
    closeModal();
  }

  const isEditing = mode === PostMode.edit;
  const warningId = wasPrivate
    ? 'switch_room_from_private_draft_warning'
    : 'switch_room_on_draft_warning';
  return (
    <Body>
      <Heading id={titleId}>
        <Translate id="switch_room_header" />
      </Heading>
      <AsyncSearchAutoComplete
        type={SearchEntityType.room}
        typeSpecificFilters={FILTERS}
        label={<Translate id="room" />}
        onStateChange={(entries) => {
          if (chosenId(entries) !== roomId) setOtherFolder(undefined);
          setRoomId(chosenId(entries));
        }}
      />
      {roomId && <FolderAutocomplete key={roomId} roomId={roomId} onStateChange={chooseFolder} />}
      {otherFolder && isEditing && (
        <ErrorBanner>
          <Translate id="switch_room_on_edit_error" />
        </ErrorBanner>
      )}
      {otherFolder && !isEditing && (
        <T6 role="status">
          <Translate id={warningId} />
        </T6>
      )}
      <Actions>
        {otherFolder && !isEditing && (
          <Action disabled={isDeleting} onClick={startOver}>
            <Translate id="switch_room_button_text" />
          </Action>
        )}
        <Action secondary disabled={isDeleting} onClick={wasPrivate ? discard : closeModal}>
          <Translate id={wasPrivate ? 'discard_draft' : 'cancel'} />
        </Action>
      </Actions>
    </Body>
  );
}

const Body = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.75rem;
  box-sizing: border-box;
  width: 28rem;
  max-width: calc(100vw - 1rem);
  padding: 1rem;
`;

const Heading = styled.h2`
  margin: 0 2rem 0 0;
  font-weight: bold;
  font-size: 1.25rem;
`;
