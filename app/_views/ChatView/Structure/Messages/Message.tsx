import type { ChatMessage } from 'app/vantor/hooks/chat/ChatMessage';
import { styled } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { ErrorBoundary } from 'lib/ui';
import { memo } from 'react';
import { AtomTemplate } from './atoms/AtomTemplate';
import { ChatMessageContextProvider } from './ChatMessageContext';
import { MessageContent } from './MessageContent';
import { clockTime } from './messageTime';

interface MessageProps {
  message: ChatMessage;
  showTimeOnHover?: boolean;
  /** The signed-in member wrote it. */
  isOwn: boolean;
  isMobile: boolean;
}

/** One message: its text, then its files. */
export const Message = memo(function Message({ showTimeOnHover = true, ...props }: MessageProps) {
  const { id, content, atoms, timestamp } = props.message;
  return (
    <ErrorBoundary>
      <Block data-message-id={id}>
        {showTimeOnHover && !props.isMobile && (
          <Time className="on-hover">{clockTime(timestamp)}</Time>
        )}
        {content && (
          <ChatMessageContextProvider messageId={id}>
            <MessageContent {...props} />
          </ChatMessageContextProvider>
        )}
        {atoms.map((atom) => (
          <AtomTemplate key={atom.id} atom={atom} />
        ))}
      </Block>
    </ErrorBoundary>
  );
});

const Block = styled.div`
  display: flow-root;
  user-select: text;

  .on-hover {
    opacity: 0;
    transition: opacity 0.1s;
  }
  &:hover .on-hover,
  &:has(:focus-visible) .on-hover {
    opacity: 1;
  }
`;

/** In the margin below the avatar. */
const Time = styled.span`
  float: left;
  width: 3.5rem;
  margin-left: -4.625rem;
  color: ${neutral(500)};
  font-size: 0.6875rem;
  line-height: 1.75rem;
  text-align: center;
  user-select: none;
`;
