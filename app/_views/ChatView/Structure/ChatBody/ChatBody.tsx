/*
 * Loads a chat's messages, keeps them current and connects the hooks that share one scrolling
 * element. Subscriptions and the app's return to the foreground can trigger another load, and the
 * loading and error flags decide between spinner, failure and messages. The same `ref` then serves
 * scrolling to the end, marking as read, loading older pages and moving the focus. Unsent edits
 * are held above the messages, so that they outlast a reload.
 */
import { FailureBanner } from 'app/_components/FailureBanner';
import { Translate, useTranslate } from 'app/_translate';
import { useBridgeEvent } from 'app/native/useBridgeEvent';
import { UNDELIVERED_ID } from 'app/vantor/hooks/chat/ChatMessage';
import { useMarkAllChatMessagesRead } from 'app/vantor/hooks/chat/mutations/useMarkAllChatMessagesRead';
import { useChatCatchUp } from 'app/vantor/hooks/chat/query/useChatCatchUp';
import { useGroupedChatMessages } from 'app/vantor/hooks/chat/query/useGroupedChatMessages';
import { useChatMessageSentSubscription } from 'app/vantor/hooks/chat/subscriptions/useChatMessageSentSubscription';
import { useChatMessageUpdatedSubscription } from 'app/vantor/hooks/chat/subscriptions/useChatMessageUpdatedSubscription';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { unsentTextIn } from '../ChatFooter/UnsentText';
import { OpenEditsContext } from '../Messages/OpenEditsContext';
import { FlexibleContainer } from './FlexibleContainer';
import { InfiniteMessageContainer } from './InfiniteMessageContainer';
import { ListStart } from './ListStart';
import { scrollToBottom } from './ScrollKeeper';
import { focusMessage, useMessageFocus } from './useMessageFocus';
import { useNewMessages } from './useNewMessages';
import { useOlderPages } from './useOlderPages';

/** A chat's scrolling list of messages. Each chat starts with its own scroll and read state. */
export const ChatBody = ({ roomId }: { roomId: number }) => (
  <MessageList key={roomId} roomId={roomId} />
);

/**
 * Remounted for each room by its key, so the refs, the `unsent` state and the hooks' own refs
 * never carry over from another chat.
 */
function MessageList({ roomId }: { roomId: number }) {
  const ref = useRef<HTMLDivElement>(null);
  const endRef = useRef<HTMLDivElement>(null);
  const label = useTranslate({ id: 'chat_messages' });
  const chat = useGroupedChatMessages({ roomId });
  const { data: groupedChatMessages, loading, loadingFetchMore, error, refetch } = chat;
  const { markAllChatMessagesRead } = useMarkAllChatMessagesRead({ roomId });

  const catchUp = useChatCatchUp({ roomId, loading, refetch });
  // A response that is on its way may predate the event, and would overwrite it.
  const onEvent = () => loading && catchUp();
  useChatMessageSentSubscription({ roomId, onEvent });
  useChatMessageUpdatedSubscription({ roomId, onEvent });

  // A failure shows as `error`.
  const reload = useCallback(() => void refetch().catch(() => {}), [refetch]);
  // Runs on mount, and again if `refetch` changes.
  useEffect(reload, [reload]);
  // A reload drops the older pages, and the message being edited may be on one.
  const [unsent] = useState(() => unsentTextIn(roomId));
  useBridgeEvent('resume', () => (unsent.edits.size > 0 ? catchUp() : reload()));

  // A slow server, or another tab, may deliver a message after it came back.
  useEffect(() => {
    const messages = groupedChatMessages.flatMap((group) => group.messages);
    // Messages still on their way carry `UNDELIVERED_ID` and are left out, as they have not been
    // delivered yet.
    unsent.drop(messages.filter(({ id }) => id !== UNDELIVERED_ID));
    for (const { id, deleted } of messages) if (deleted) unsent.returnEdit(id);
  }, [unsent, groupedChatMessages]);

  // Fetching an older page also sets `loading`, but must not swap the messages for a spinner.
  const isReloading = loading && !loadingFetchMore;
  const isLoaded = !isReloading && !error;
  // In an empty chat `isLoaded` is true and this is false: there is no spinner and no failure, and
  // the column stays hidden.
  const isShown = isLoaded && groupedChatMessages.length > 0;
  // A hidden column has no height to scroll, so this waits until it is shown, and runs before the
  // browser paints. Every reload that hides the messages therefore ends at the newest one.
  useLayoutEffect(() => {
    if (isShown) scrollToBottom({ ref });
  }, [isShown]);

  const list = { ...chat, ref, groupedChatMessages, isLoaded, isShown, markAllChatMessagesRead };
  const markShownRead = useNewMessages(list);
  const { loadOlder, onScroll } = useOlderPages(list);
  const { onFocus, onKeyDown } = useMessageFocus({
    ref,
    endRef,
    messages: groupedChatMessages,
    loadOlder,
  });

  // The first match in the document is the oldest message, so the focus stays next to where the
  // older page will appear.
  function onFetchMore() {
    // The button is about to be replaced.
    focusMessage(ref.current?.querySelector('[data-message-id]'));
    loadOlder();
  }

  return (
    <FlexibleContainer endRef={endRef}>
      <List
        ref={ref}
        role="log"
        // A log would have every page read out. `useNewMessages` announces what arrives.
        aria-live="off"
        aria-label={label}
        aria-busy={loading}
        tabIndex={0}
        onScroll={() => {
          onScroll();
          markShownRead();
        }}
        onPointerOver={markShownRead}
        onFocus={(event) => {
          // Goes first, because it may scroll to the newest message, and `markShownRead` looks at
          // whether the list is at its end.
          onFocus(event);
          markShownRead();
        }}
        onKeyDown={onKeyDown}
      >
        {isReloading && <Spinner size={100} />}
        {!isReloading && error && (
          <Failure error={error} onRetry={reload}>
            <Translate id="chat_messages_not_loaded" />
          </Failure>
        )}
        {/* Hidden rather than unmounted, so that a reload keeps an open edit. */}
        <Column hidden={!isShown}>
          <ListStart
            initialLoad={chat.initialLoad}
            hasMore={chat.hasMore}
            loadingFetchMore={loadingFetchMore}
            onFetchMore={onFetchMore}
          />
          <OpenEditsContext value={unsent}>
            <InfiniteMessageContainer
              groupedChatMessages={groupedChatMessages}
              containerRef={ref}
            />
          </OpenEditsContext>
          <End ref={endRef} tabIndex={0} />
        </Column>
      </List>
    </FlexibleContainer>
  );
}

/**
 * `overflow-anchor: none` leaves the scroll position to `ScrollKeeper`; with the browser
 * correcting it too, a change in height could be made up for twice. The negative offset draws the
 * focus outline inside the list, where the clipping around it can't cut it off.
 */
const List = styled.div`
  height: 100%;
  overflow: hidden auto;
  overflow-anchor: none;
  overscroll-behavior: contain;
  outline-offset: -2px;
`;

/**
 * A few messages sit at the bottom, next to the composer, and a longer column simply grows.
 * `hidden` is handled here because a `display` rule overrides the browser's own style for that
 * attribute.
 */
const Column = styled.div`
  display: ${({ hidden }) => (hidden ? 'none' : 'flex')};
  flex-direction: column;
  justify-content: flex-end;
  min-height: 100%;
`;

/**
 * Takes the focus only in passing: Tab leaves the list through it, and Shift+Tab comes in by it
 * and is sent on to the newest message. Hence no outline.
 */
const End = styled.div`
  height: 0.5rem;
  outline: none;
`;

const Failure = styled(FailureBanner)`
  margin-top: 10rem;
`;
