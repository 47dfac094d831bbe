import { keyframes } from '@emotion/react';
import { MessageHTMLContent } from 'app/_components/MessageHTMLContent/MessageHTMLContent';
import { Translate } from 'app/_translate';
import { type ChatMessage, UNDELIVERED_ID } from 'app/vantor/hooks/chat/ChatMessage';
import { isMissing } from 'app/vantor/hooks/shared/isServerRejection';
import { hasFrameMarker } from 'lib/storedHTML/hasFrameMarker';
import { styled } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { useContext, useRef, useState } from 'react';
import type { UnsentEdit } from '../ChatFooter/UnsentText';
import { useChatMessageContext } from './ChatMessageContext';
import { ChatMessageLongPressMenu, ChatMessageMenu, KeyboardMenuButton } from './ChatMessageMenu';
import { MessageEditor } from './MessageEditor';
import { OpenEditsContext } from './OpenEditsContext';
import { useLongPress } from './useLongPress';

interface MessageContentProps {
  message: ChatMessage;
  isOwn: boolean;
  isMobile: boolean;
  textId: string;
  /** The message, or something in it, had the focus before it moved to another group. */
  hadFocus: boolean;
}

/** A message's text with its author's actions, or its editor. */
export function MessageContent(props: MessageContentProps) {
  const { message, isOwn, isMobile, textId, hadFocus } = props;
  const { editMode, setEditMode } = useChatMessageContext();
  const { edits, settle, returnEdit } = useContext(OpenEditsContext);
  const [resumed, setResumed] = useState(() => {
    const edit = edits.get(message.id);
    return edit && { ...edit, takesFocus: hadFocus };
  });
  const [anchor, setAnchor] = useState<HTMLElement | null>(null);
  const row = useRef<HTMLDivElement>(null);
  const longPress = useLongPress(setAnchor);
  const isDelivered = message.id !== UNDELIVERED_ID;
  const hasActions = isOwn && isDelivered;

  const closeEditor = () => {
    // Keep the keyboard's place in the list.
    if (row.current?.contains(document.activeElement))
      row.current.closest<HTMLElement>('[data-message-id]')?.focus({ preventScroll: true });
    edits.delete(message.id);
    setResumed(undefined);
    setEditMode(false);
  };
  const reopenEditor = (edit: UnsentEdit, error: unknown) => {
    settle(edit, false);
    if (isMissing(error)) return returnEdit(message.id);
    if (edits.get(message.id) !== edit) return;
    setResumed({ ...edit, takesFocus: false });
    setEditMode(true);
  };

  if (editMode) {
    return (
      <Row ref={row}>
        <MessageEditor
          message={message}
          resumed={resumed}
          onClose={closeEditor}
          onRefused={reopenEditor}
        />
      </Row>
    );
  }
  return (
    <Row ref={row}>
      <Text
        id={textId}
        data-undelivered={!isDelivered || undefined}
        isFrame={hasFrameMarker(message.content)}
        {...(hasActions && isMobile && longPress)}
      >
        <MessageHTMLContent textContent={message.content} />
      </Text>
      {!isDelivered && (
        <Waiting>
          <Translate id="chat_not_sent" />
        </Waiting>
      )}
      {hasActions && !isMobile && <ChatMessageMenu chatMessageId={message.id} />}
      {hasActions && isMobile && <KeyboardMenuButton onClick={() => setAnchor(row.current)} />}
      {anchor && (
        <ChatMessageLongPressMenu
          chatMessageId={message.id}
          anchorEl={anchor}
          open
          onClose={() => setAnchor(null)}
        />
      )}
    </Row>
  );
}

const Row = styled.div`
  display: flex;
  align-items: flex-start;
`;

/** As wide as its text, so that the actions follow it. Frames and players have no width of their own. */
const Text = styled.div<{ isFrame: boolean }>`
  flex-grow: ${({ isFrame }) => (isFrame ? 1 : 0)};
  min-width: 0;
  max-width: 60rem;
  color: ${neutral(600)};

  /* Not a class of its own: adding its rule with the first send would restyle the whole list. */
  &[data-undelivered] {
    color: ${neutral(500)};
  }

  &:has(iframe) {
    flex-basis: 31rem;
  }
  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    flex-grow: 1;
  }
`;

const appear = keyframes`from { visibility: hidden; }`;

/** Only said of a message that takes unusually long. */
const Waiting = styled.span`
  flex: none;
  margin-left: 0.75rem;
  color: ${neutral(500)};
  font-size: 0.75rem;
  line-height: 1.5rem;
  animation: ${appear} 3s step-end;
`;
