import { isFocusLost } from 'app/_helpers/isFocusLost';
import type { ChatMessage } from 'app/vantor/hooks/chat/ChatMessage';
import { styled } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { ErrorBoundary } from 'lib/ui';
import { memo, useEffect, useId, useRef, useState } from 'react';
import { AtomTemplate } from './atoms/AtomTemplate';
import { ChatMessageContextProvider } from './ChatMessageContext';
import { MessageContent } from './MessageContent';
import { clockTime } from './messageTime';

interface MessageProps {
  message: ChatMessage;
  /** The ids of elements that name the author, and the time if it isn't shown here. */
  headedBy: string;
  showTimeOnHover?: boolean;
  /** The signed-in member wrote it. */
  isOwn: boolean;
  isMobile: boolean;
}

/** One message: its text, then its files. */
export const Message = memo(function Message({
  showTimeOnHover = true,
  headedBy,
  ...props
}: MessageProps) {
  const { id, content, atoms, timestamp } = props.message;
  const ids = useId();
  const block = useRef<HTMLDivElement>(null);
  // On a remount in another group, the old element is still in the document during this render.
  const [hadFocus] = useState(() => !!document.activeElement?.closest(`[data-message-id="${id}"]`));
  useEffect(() => {
    if (hadFocus && isFocusLost()) block.current?.focus({ preventScroll: true });
  }, [hadFocus]);
  return (
    <ErrorBoundary>
      <Block
        ref={block}
        data-message-id={id}
        role="article"
        aria-labelledby={`${headedBy} ${ids}time ${ids}text ${ids}files`}
        tabIndex={-1}
      >
        {showTimeOnHover && !props.isMobile && (
          <Time id={`${ids}time`} className="on-hover">
            {clockTime(timestamp)}
          </Time>
        )}
        {content && (
          <ChatMessageContextProvider messageId={id}>
            <MessageContent {...props} textId={`${ids}text`} hadFocus={hadFocus} />
          </ChatMessageContextProvider>
        )}
        {atoms.length > 0 && (
          <div id={`${ids}files`}>
            {atoms.map((atom) => (
              <AtomTemplate key={atom.id} atom={atom} />
            ))}
          </div>
        )}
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
  &:focus-visible {
    outline: 2px solid var(--accent);
  }
  &:hover .on-hover,
  &:focus-visible .on-hover,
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
