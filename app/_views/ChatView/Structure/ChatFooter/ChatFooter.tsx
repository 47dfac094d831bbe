import { useSendChatMessage } from 'app/vantor/hooks/chat/mutations/useSendChatMessage';
import { ChatFooterContent } from './ChatFooterContent';
import { ChatInputContextProvider } from './ChatInputContext';
import { unsentTextIn } from './UnsentText';

/** The composer. It is keyed by room, so that a draft stays in its chat. */
export function ChatFooter({ roomId }: { roomId: number }) {
  const { sendChatMessage } = useSendChatMessage({ roomId });
  const unsent = unsentTextIn(roomId);
  return (
    <ChatInputContextProvider
      key={roomId}
      roomId={roomId}
      textContent={unsent.draft}
      unsent={unsent}
      sendChatMessage={sendChatMessage}
    >
      <ChatFooterContent />
    </ChatInputContextProvider>
  );
}
