import type { ChatMessage, GroupedChatMessage } from '../ChatMessage';

/** Seconds from a group's first message within which the author's later ones join it. */
const SAME_USER_MESSAGE_INTERVAL = 300;

type Groups = readonly GroupedChatMessage[];

const getNewMessageGroup = (message: ChatMessage): GroupedChatMessage => ({
  __typename: 'GroupedChatMessage',
  user: message.user,
  messages: [message],
});

const joins = (message: ChatMessage, first: ChatMessage) =>
  message.user.id === first.user.id &&
  message.timestamp - first.timestamp < SAME_USER_MESSAGE_INTERVAL &&
  !message.editedTimestamp &&
  !first.editedTimestamp;

const isSame = ({ messages }: GroupedChatMessage, other: GroupedChatMessage) =>
  messages.length === other.messages.length &&
  messages.every((message, index) => message === other.messages[index]);

/** The group that each message last started. */
const lastGroups = new WeakMap<ChatMessage, GroupedChatMessage>();

/** An unchanged group keeps its identity, so that a new message renders only its own group. */
function reused(group: GroupedChatMessage) {
  const [first] = group.messages;
  const last = lastGroups.get(first);
  if (last && isSame(group, last)) return last;
  lastGroups.set(first, group);
  return group;
}

export function groupMessages(messages: readonly ChatMessage[]): Groups {
  const groups: GroupedChatMessage[] = [];
  for (const message of messages) {
    const group = groups.at(-1);
    if (group && joins(message, group.messages[0])) group.messages.push(message);
    else groups.push(getNewMessageGroup(message));
  }
  return groups.map(reused);
}

/** Whether there is exactly one group more, or the last group's size has changed. */
export function signalsNewMessage(previous: Groups, current: Groups): boolean {
  const [before, after] = [previous.at(-1), current.at(-1)];
  if (!before || !after) return false;
  return current.length === previous.length + 1 || before.messages.length !== after.messages.length;
}
