/*
 * Reads and changes chat messages on behalf of a member. Each exported function first checks that
 * the member belongs to the chat, and changing a message also requires being its author. Only then
 * is the store changed, and events, notifications and unread counts follow, so that they reflect
 * the new state.
 */
import { secondsNow } from '../clock';
import type { Actor } from '../context';
import { badInput, failure, forbidden, found } from '../guards';
import { markEntriesRead } from '../inbox/notify';
import type { PageRequest } from '../paging';
import { unreadChanged } from '../posts/unreadChanged';
import { roomRefused } from '../rooms/roomAccess';
import { type ChatMessage, isInChat, messagesOf } from '../store/chat';
import { chatEntryId } from '../store/inbox';
import { appIdOf } from '../store/organisation';
import type { Room } from '../store/rooms';
import { announceMessage } from './announceMessage';

const PAGE_SIZE = 50;

export type NewMessage = Pick<ChatMessage, 'roomId' | 'uuid' | 'content' | 'atom'>;

/**
 * A room that doesn't exist and one the member isn't in give the same error, so the answer doesn't
 * reveal which it is.
 */
function ownChat({ store, member }: Actor, roomId: number): Room {
  const room = store.rooms.get(roomId);
  if (room && isInChat(store, roomId, member)) return room;
  throw roomRefused();
}

/**
 * A deleted message counts as not found, so it can't be edited or deleted again. The chat is
 * checked before the author, so an outsider gets the room's refusal.
 */
function ownMessage(actor: Actor, id: number) {
  const stored = actor.store.chatMessages.get(id);
  const message = found(stored?.deleted ? undefined : stored, 'Message');
  const room = ownChat(actor, message.roomId);
  if (message.authorId !== actor.member.id) throw forbidden('The author only');
  return { message, room };
}

function requireText(content: string): void {
  if (!content.trim()) throw badInput('The message is empty');
}

/** Pages run backwards from the cursor's `lastId`, so that new messages don't shift them. */
export function pageOfMessages(actor: Actor, roomId: number, { pageSize, cursor }: PageRequest) {
  ownChat(actor, roomId);
  // Without a cursor every id is below the limit, which gives the newest page.
  const before = cursor?.lastId ?? Number.POSITIVE_INFINITY;
  const older = messagesOf(actor.store, roomId).filter(({ id }) => id < before);
  // At least 1, because slice(-0) would return the whole chat. With ids 1 to 120 and 50 per page,
  // the first page is 71 to 120 and its `lastId` 71, the next is 21 to 70, and the last is 1 to 20
  // with `hasMore` false.
  const messages = older.slice(-Math.max(1, pageSize ?? PAGE_SIZE));
  return {
    messages,
    cursor: {
      page: (cursor?.page ?? 1) + 1,
      lastId: messages[0]?.id ?? cursor?.lastId ?? null,
      hasMore: messages.length < older.length,
    },
  };
}

export function sendMessage(actor: Actor, input: NewMessage): ChatMessage {
  const { store, member, publish } = actor;
  const room = ownChat(actor, input.roomId);
  // A message with an atom may have no text.
  if (!input.atom) requireText(input.content);
  // A client that repeats a send gets the stored message back, without a second round of events
  // and notifications.
  const earlier = messagesOf(store, room.id).find(({ uuid }) => uuid === input.uuid);
  if (earlier?.authorId === member.id) return earlier;
  if (earlier) throw failure('The uuid is taken', 'BAD_USER_INPUT');

  const message = store.chatMessages.add({
    ...input,
    authorId: member.id,
    timestamp: secondsNow(),
    editedTimestamp: null,
    deleted: false,
  });
  // Whoever writes in a chat has read it.
  store.chatReadUntil.set(room.id, member.id, message.id);
  markEntriesRead(actor, chatEntryId(room.id));
  publish('chatMessageSent', message);
  announceMessage(actor, room, message);
  unreadChanged(actor, room.memberIds, room.id, 'new_chat_message');
  return message;
}

export function editMessage(actor: Actor, id: number, content: string): ChatMessage {
  const { message } = ownMessage(actor, id);
  requireText(content);
  Object.assign(message, { content, editedTimestamp: secondsNow() });
  actor.publish('chatMessageUpdated', message);
  return message;
}

/** A deleted message keeps its place in the chat, without its text and file. */
export function deleteMessage(actor: Actor, id: number): ChatMessage {
  const { message, room } = ownMessage(actor, id);
  // The id, author and timestamp stay, so pages and their cursors don't shift.
  Object.assign(message, { deleted: true, content: '', atom: undefined });
  actor.publish('chatMessageUpdated', message);
  // Everyone in the room is told, as the deletion can lower their unread counts.
  unreadChanged(actor, room.memberIds, room.id, 'deleted_chat_message');
  return message;
}

export function markChatRead(actor: Actor, roomId: number): void {
  const { store, member } = actor;
  ownChat(actor, roomId);
  // An empty chat sets the mark to 0.
  store.chatReadUntil.set(roomId, member.id, messagesOf(store, roomId).at(-1)?.id ?? 0);
  markEntriesRead(actor, chatEntryId(roomId));
  unreadChanged(actor, [member.id], roomId, 'read_chat_messages');
}

/**
 * Stores nothing; the notice is published and also returned to the caller.
 */
export function announceTyping(actor: Actor, roomId: number) {
  ownChat(actor, roomId);
  const notice = { appId: appIdOf(actor.store), roomId, user: actor.member };
  actor.publish('userIsTypingInRoom', notice);
  return notice;
}
