import { useSendChatMessage } from 'app/vantor/hooks/chat/mutations/useSendChatMessage';
import { ChatFooterContent } from './ChatFooterContent';
import { ChatInputContextProvider } from './ChatInputContext';
import { refusedMessagesOf } from './refusedMessages';

/** The composer. It is keyed by room, so that a draft never follows into another chat. */
export function ChatFooter({ roomId }: { roomId: number }) {
  const { sendChatMessage } = useSendChatMessage({ roomId });
  return (
    <ChatInputContextProvider
      key={roomId}
      roomId={roomId}
      textContent=""
      sendChatMessage={sendChatMessage}
      refused={refusedMessagesOf(roomId)}
    >
      <ChatFooterContent />
    </ChatInputContextProvider>
  );
}
