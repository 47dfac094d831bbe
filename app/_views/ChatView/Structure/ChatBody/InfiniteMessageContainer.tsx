/*
 * Renders the message groups and calls `ScrollKeeper` whenever something may have moved them. A
 * layout effect covers renders, a `ResizeObserver` covers sizes that change without one, such as a
 * picture that loads, and a scroll listener records where the reader went.
 */
import type { GroupedChatMessage } from 'app/vantor/hooks/chat/ChatMessage';
import { memo, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { GroupedMessage } from '../Messages/GroupedMessage';
import { type ListRef, ScrollKeeper } from './ScrollKeeper';

interface InfiniteMessageContainerProps {
  groupedChatMessages: readonly GroupedChatMessage[];
  /** The element that scrolls. */
  containerRef: ListRef;
}

/** Renders the groups and keeps the reader's place among them. */
export const InfiniteMessageContainer = memo(function InfiniteMessageContainer({
  groupedChatMessages,
  containerRef,
}: InfiniteMessageContainerProps) {
  const groupsRef = useRef<HTMLDivElement>(null);
  const [keeper] = useState(() => new ScrollKeeper());
  // Sees the latest groups without being a dependency, so the observer and the listener stay
  // attached while messages come and go.
  const settle = useEffectEvent(() => {
    const [list, groups] = [containerRef.current, groupsRef.current];
    if (list && groups) keeper.settle(list, groups, groupedChatMessages[0]?.messages[0].id);
  });

  // Has no dependency list on purpose: it runs after every render, before the paint, so a shift is
  // corrected unseen.
  useLayoutEffect(() => settle());
  useEffect(() => {
    const [list, groups] = [containerRef.current, groupsRef.current];
    if (!list || !groups) return;
    const onChange = () => settle();
    const observer = new ResizeObserver(onChange);
    observer.observe(list);
    // The list's own box doesn't grow with its content, so the groups are observed as well.
    observer.observe(groups);
    list.addEventListener('scroll', onChange);
    return () => {
      observer.disconnect();
      list.removeEventListener('scroll', onChange);
    };
  }, [containerRef]);

  return (
    <div ref={groupsRef}>
      {groupedChatMessages.map((group) => (
        // The uuid survives delivery and later messages, and with it an open edit.
        <GroupedMessage key={group.messages[0].uuid} groupedMessage={group} />
      ))}
    </div>
  );
});
