/*
 * Lays out a chat as header, message list and composer, and provides what they share: the room id,
 * the member's own id and the composer's height. The list and the composer each have their own
 * `FailureBoundary`, keyed to the room. Without a room id only `GoneChat` is rendered.
 */
import { FailureBoundary } from 'app/_components/FailureBoundary';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { parseOptionalId } from 'app/vantor/hooks/shared/parseId';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { styled } from 'lib/styling';
import { neutral, white } from 'lib/theme/themed';
import { useMemo } from 'react';
import { FileDropArea } from './FileDropArea';
import { FooterResizeContextProvider } from './FooterResizeContext';
import { OwnIdContext } from './OwnIdContext';
import { RoomContextProvider } from './RoomContext';
import { ChatBody } from './Structure/ChatBody/ChatBody';
import { ChatFooter } from './Structure/ChatFooter/ChatFooter';
import { ChatHeader, GoneChat } from './Structure/ChatHeader/ChatHeader';

/** A chat room or direct message. It stays mounted when the URL changes to another chat. */
export default function ChatView(props: { roomId?: number }) {
  // The URL wins over the prop. `||` also passes over an id of 0, so everything below the check
  // gets a usable number.
  const roomId = parseOptionalId(useRouteParams().roomId) || props.roomId || null;
  // Keeps the context value the same object until the room changes, or each render here would
  // re-render its readers.
  const room = useMemo(() => ({ roomId }), [roomId]);
  const { data: user } = useUser();
  if (!roomId) return <GoneChat />;
  return (
    <FooterResizeContextProvider>
      <RoomContextProvider value={room}>
        <FileDropArea roomId={roomId}>
          <ChatContainer>
            <ChatHeader roomId={roomId} />
            <OwnIdContext value={user?.id}>
              <FailureBoundary resetKey={roomId}>
                <ChatBody roomId={roomId} />
              </FailureBoundary>
            </OwnIdContext>
            <FailureBoundary resetKey={roomId}>
              <ChatFooter roomId={roomId} />
            </FailureBoundary>
          </ChatContainer>
        </FileDropArea>
      </RoomContextProvider>
    </FooterResizeContextProvider>
  );
}

/**
 * `isolation` keeps any z-index inside the chat from rising above the dropzone, which has none and
 * relies on coming later in `FileDropArea`.
 */
const ChatContainer = styled.div`
  position: absolute;
  inset: 0;
  isolation: isolate;
  display: flex;
  flex-direction: column;
  overflow: clip;
  background: ${white};
  color: ${neutral(600)};
`;
