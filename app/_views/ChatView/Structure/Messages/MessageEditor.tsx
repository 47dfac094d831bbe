/*
 * Puts the chat's input in place of a message while its text is edited. The starting text is a
 * resumed edit, else one still being sent, else one kept in OpenEditsContext, else the message
 * itself. While the editor is open, EditKeeper mirrors the input into that context, and an effect
 * compares the message with the text the edit started from. Saving closes the editor first and
 * sends afterwards, so the outcome goes to settle or onRefused instead of back into the editor.
 */
import { faCircleCheck, faXmark } from '@fortawesome/free-solid-svg-icons';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { isComposing } from 'app/_helpers/isComposing';
import { scrollParentOf } from 'app/_helpers/scrollIntoView';
import { textToHTML } from 'app/_helpers/textToHTML';
import { Translate, useTranslate } from 'app/_translate';
import type { ChatMessage } from 'app/vantor/hooks/chat/ChatMessage';
import { useUpdateChatMessage } from 'app/vantor/hooks/chat/mutations/useUpdateChatMessage';
import { styled } from 'lib/styling';
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ChatInputContextProvider, useChatInputContext } from '../ChatFooter/ChatInputContext';
import { ChatTextInput } from '../ChatFooter/ChatTextInput';
import type { OpenEdit, UnsentEdit } from '../ChatFooter/UnsentText';
import { IconButton } from '../IconButton';
import { isSameText } from '../messageText';
import { OpenEditsContext } from './OpenEditsContext';

interface MessageEditorProps {
  message: ChatMessage;
  /** A refused or interrupted edit, shown instead of the message's text. */
  resumed?: OpenEdit & { takesFocus: boolean };
  onClose: () => void;
  /** Called after the editor has closed, since saving doesn't wait for the response. */
  onRefused: (edit: UnsentEdit, error: unknown) => void;
}

/** Edits a message in place, with the composer's input. */
export function MessageEditor({ message, resumed, onClose, onRefused }: MessageEditorProps) {
  const { updateChatMessage } = useUpdateChatMessage({ chatMessageId: message.id });
  const box = useRef<HTMLDivElement>(null);
  const isNew = !resumed;
  useEffect(() => {
    if (isNew) box.current?.scrollIntoView({ block: 'nearest' });
  }, [isNew]);
  useEffect(() => {
    if (!box.current) return;
    // A phone's keyboard makes the list lower.
    const observer = new ResizeObserver(() => {
      // Only an editor that holds the focus follows a resize, so the list doesn't jump to one the
      // member isn't typing in.
      if (box.current?.contains(document.activeElement))
        box.current.scrollIntoView({ block: 'nearest' });
    });
    observer.observe(scrollParentOf(box.current));
    return () => observer.disconnect();
  }, []);

  // The member may have edited it on another device meanwhile, or saved this very edit in another tab.
  const [original, setOriginal] = useState(resumed?.original ?? message.content);
  const { enqueueSnackbar } = useSnackbar();
  // The state initializers below run once, so both texts stay as they were when the editor opened,
  // before EditKeeper reports its first text.
  const { edits, sendEdit, findSentEdit, settle } = useContext(OpenEditsContext);
  /** The member's last edit is still on its way. */
  const [last] = useState(() => findSentEdit(message.id)?.html);
  /** It came back after they had left the chat. */
  const [returned] = useState(() => edits.get(message.id)?.html);
  // An effect event sees the current edits without making the effect below run again for each
  // keystroke.
  const receive = useEffectEvent((content: string) => {
    const edit = edits.get(message.id);
    // The member's own earlier edit has arrived: only the base moves, without a notice. With
    // original "a" and last "b", an incoming "b" makes "b" the new original.
    if (last && isSameText(last, content)) return setOriginal(content);
    // Nothing is kept, or the message already reads like the edit, so there is nothing left to
    // save.
    if (!edit || isSameText(edit.html, content)) return onClose();
    setOriginal(content);
    enqueueSnackbar(<Translate id="edited_by_colleague" />);
  });
  useEffect(() => {
    // Once receive has moved the original, both texts match and the effect comes to rest.
    if (!isSameText(original, message.content)) receive(message.content);
  }, [original, message.content]);

  const save = (content: string): undefined => {
    onClose();
    // An edit on its way counts as the current text. If the message says "a" and "b" is being
    // sent, saving "b" does nothing, while saving "a" is sent.
    if (isSameText(content, findSentEdit(message.id)?.html ?? message.content)) return;
    const edit = sendEdit(message.id, { html: content, original: message.content });
    updateChatMessage({ content }).then(
      () => settle(edit, true),
      (error) => onRefused(edit, error),
    );
  };
  // The texts are chained with ?? so that an edit cleared to an empty string still wins over the
  // message.
  return (
    <ChatInputContextProvider
      roomId={message.roomId}
      textContent={resumed?.html ?? last ?? returned ?? message.content}
      sendChatMessage={save}
      onKeyPress={(event) => event.key === 'Escape' && !isComposing(event) && onClose()}
    >
      <Box ref={box}>
        <EditKeeper messageId={message.id} original={original} />
        <ChatTextInput takesFocus={resumed?.takesFocus ?? true} />
        <Actions>
          <SaveButton />
          <IconButton icon={faXmark} title={useTranslate({ id: 'cancel' })} onClick={onClose} />
        </Actions>
      </Box>
    </ChatInputContextProvider>
  );
}

/**
 * A component of its own, because the input's context exists only below the provider that
 * MessageEditor renders.
 */
function EditKeeper({ messageId, original }: { messageId: number; original: string }) {
  const { setEdit } = useContext(OpenEditsContext);
  const { formatMode, modelState } = useChatInputContext();
  useEffect(() => {
    // Edits are kept as HTML in both modes, so plain text like "1 <b" is escaped first.
    const html = formatMode ? modelState : textToHTML(modelState);
    setEdit(messageId, { html, original });
  }, [setEdit, messageId, original, formatMode, modelState]);
  return null;
}

function SaveButton() {
  const { sendMessage } = useChatInputContext();
  const title = useTranslate({ id: 'update_message' });
  return <IconButton icon={faCircleCheck} title={title} isPrimary onClick={sendMessage} />;
}

const Box = styled.div`
  flex: 1;
  min-width: 0;
  padding-top: 0.25rem;
`;

const Actions = styled.div`
  display: flex;
  justify-content: flex-end;
  margin-top: 0.125rem;
`;
