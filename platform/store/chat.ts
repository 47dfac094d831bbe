import type { Store } from '.';
import type { Member } from './members';
import { isChat, isRoomMember } from './rooms';

export interface ChatAtom {
  type: 'image' | 'video' | 'file';
  url: string;
  name: string;
  width?: number;
  height?: number;
  fileSize: string;
  fileExtension: string;
}

export interface ChatMessage {
  id: number;
  uuid: string;
  roomId: number;
  authorId: number;
  timestamp: number;
  editedTimestamp: number | null;
  content: string;
  /** An upload becomes a message of its own, so there is one file at most. */
  atom?: ChatAtom;
  deleted: boolean;
}

/** Conversations are closed to everyone but their members, administrators included. */
export function isInChat(store: Store, roomId: number, member: Member): boolean {
  const room = store.rooms.get(roomId);
  return !!room && isChat(room) && isRoomMember(room, member);
}

/** A chat's messages, oldest first. */
export const messagesOf = (store: Store, roomId: number) =>
  store.chatMessages.filter((message) => message.roomId === roomId);

/** The number of messages after the member's read mark, by room id. */
export function unreadMessageCounts(store: Store, member: Member): Map<number, number> {
  const counts = new Map<number, number>();
  for (const { id, roomId, deleted } of store.chatMessages.all()) {
    const isUnread = !deleted && id > (store.chatReadUntil.at(roomId, member.id) ?? 0);
    if (isUnread) counts.set(roomId, (counts.get(roomId) ?? 0) + 1);
  }
  return counts;
}
