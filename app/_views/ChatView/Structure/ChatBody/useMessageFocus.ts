import { type FocusEvent, type KeyboardEvent, useEffect, useRef } from 'react';
import type { ListRef } from './ScrollKeeper';

const MESSAGE = '[data-message-id]';

/** Focuses a message without moving the list any further than it takes to show it. */
export function focusMessage(message: Element | null | undefined) {
  if (!(message instanceof HTMLElement)) return;
  message.focus({ preventScroll: true });
  message.scrollIntoView({ block: 'nearest' });
}

const messagesIn = (list: ParentNode) => [...list.querySelectorAll(MESSAGE)];

/** The message that is `steps` after this one, across groups. */
export function messageBeside(message: Element, steps: 1 | -1): Element | undefined {
  const messages = messagesIn(message.closest('[role=log]') ?? document);
  return messages[messages.indexOf(message) + steps];
}

const isStop = (element: Element): element is HTMLElement =>
  element instanceof HTMLElement &&
  element.tabIndex >= 0 &&
  !element.matches(':disabled') &&
  element.getClientRects().length > 0;

/** Where Tab stops around a message: its author's name, the message, its own links and buttons. */
function stopsAround(message: Element) {
  const group = message.closest('[role=group]') ?? message;
  return [...group.querySelectorAll('*')].filter(
    (element) =>
      element === message ||
      (isStop(element) && [message, null].includes(element.closest(MESSAGE))),
  ) as HTMLElement[];
}

interface Options {
  ref: ListRef;
  /** Stands behind the messages, and can take the focus. */
  endRef: ListRef;
  /** Changes with every page. */
  messages: unknown;
  loadOlder: () => void;
}

/**
 * Makes the messages one stop for Tab, which comes in at the newest. The arrow keys move between
 * them, and from the oldest to an older page. Tab goes on to the links and buttons of a message, and
 * then leaves the list.
 */
export function useMessageFocus({ ref, endRef, messages, loadOlder }: Options) {
  const isLeaving = useRef(false);
  /** The oldest message, while the one before it is on its way. */
  const waitsAt = useRef<string>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a page has arrived
  useEffect(() => {
    const oldest = ref.current?.querySelector(`[data-message-id="${waitsAt.current}"]`);
    const older = oldest && messageBeside(oldest, -1);
    if (!older || document.activeElement !== oldest) return;
    waitsAt.current = undefined;
    focusMessage(older);
  }, [messages]);

  /** The browser takes Tab on from the edge of the list. */
  const leaveFrom = (edge: HTMLElement | null) => {
    isLeaving.current = true;
    edge?.focus({ preventScroll: true });
    isLeaving.current = false;
  };

  const onFocus = ({ target }: FocusEvent) => {
    const isEdge = target === ref.current || target === endRef.current;
    if (!isEdge || isLeaving.current || !target.matches(':focus-visible')) return;
    focusMessage(ref.current && messagesIn(ref.current).at(-1));
  };

  const onKeyDown = (event: KeyboardEvent) => {
    const { target, key } = event;
    if (event.defaultPrevented || event.ctrlKey || event.metaKey || event.altKey) return;
    if (!(target instanceof HTMLElement)) return;
    if (key === 'Tab') {
      const message =
        target.closest(MESSAGE) ?? target.closest('[role=group]')?.querySelector(MESSAGE);
      const stops = message ? stopsAround(message) : [];
      const at = stops.indexOf(target);
      if (at < 0) return;
      const next = stops[at + (event.shiftKey ? -1 : 1)];
      if (!next) return leaveFrom(event.shiftKey ? ref.current : endRef.current);
      event.preventDefault();
      next.focus();
    }
    // Links and fields in a message have their own use for the arrow keys.
    if (!target.matches(MESSAGE) || !['ArrowUp', 'ArrowDown'].includes(key)) return;
    event.preventDefault();
    const next = messageBeside(target, key === 'ArrowUp' ? -1 : 1);
    if (next) return focusMessage(next);
    if (key === 'ArrowDown') return;
    waitsAt.current = target.dataset.messageId;
    loadOlder();
  };
  return { onFocus, onKeyDown };
}
