import type { GroupedChatMessage } from 'app/vantor/hooks/chat/ChatMessage';

type Groups = readonly GroupedChatMessage[];

const uuidsOf = (groups: Groups) =>
  groups.flatMap(({ messages }) => messages.map(({ uuid }) => uuid));

/** Whether a message was added anywhere but in front, as opposed to an older page or an edit. */
export function hasArrival(previous: Groups, current: Groups): boolean {
  const known = new Set(uuidsOf(previous));
  const uuids = uuidsOf(current);
  const firstKnown = uuids.findIndex((uuid) => known.has(uuid));
  return uuids.some((uuid, index) => index > firstKnown && !known.has(uuid));
}
