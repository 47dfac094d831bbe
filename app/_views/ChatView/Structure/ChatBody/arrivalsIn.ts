import type { ChatMessage } from 'app/vantor/hooks/chat/ChatMessage';

/** The messages that were added anywhere but in front, as opposed to an older page or an edit. */
export function arrivalsIn(previous: readonly ChatMessage[], current: readonly ChatMessage[]) {
  const known = new Set(previous.map(({ uuid }) => uuid));
  const firstKnown = current.findIndex(({ uuid }) => known.has(uuid));
  return current.filter(({ uuid }, index) => index > firstKnown && !known.has(uuid));
}
