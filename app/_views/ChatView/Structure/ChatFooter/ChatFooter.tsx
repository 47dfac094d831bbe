import { useSendChatMessage } from 'app/vantor/hooks/chat/mutations/useSendChatMessage';
import { useFindDelivered } from 'app/vantor/hooks/chat/query/useFindDelivered';
import { useEffect, useState } from 'react';
import { ChatFooterContent } from './ChatFooterContent';
import { ChatInputContextProvider } from './ChatInputContext';
import { unsentTextIn } from './UnsentText';

/** The composer. It is keyed by room, so that a draft stays in its chat. */
export const ChatFooter = ({ roomId }: { roomId: number }) => (
  <Composer key={roomId} roomId={roomId} />
);

function Composer({ roomId }: { roomId: number }) {
  const { sendChatMessage } = useSendChatMessage({ roomId });
  // In a state, so that after a switch of accounts the text doesn't pass to the next member.
  const [unsent] = useState(() => unsentTextIn(roomId));
  const findDelivered = useFindDelivered();
  useEffect(() => void unsent.recover(findDelivered), [unsent, findDelivered]);
  return (
    <ChatInputContextProvider
      roomId={roomId}
      textContent={unsent.draft}
      unsent={unsent}
      sendChatMessage={sendChatMessage}
    >
      <ChatFooterContent unsent={unsent} />
    </ChatInputContextProvider>
  );
}
