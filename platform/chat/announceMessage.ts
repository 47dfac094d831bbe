import { MINUTE, secondsNow } from '../clock';
import type { Actor } from '../context';
import { notifyOf } from '../inbox/notify';
import { plainText } from '../plainText';
import type { Store } from '../store';
import type { ChatMessage } from '../store/chat';
import { choicesOf } from '../store/choices';
import { chatEntryId } from '../store/inbox';
import type { Room } from '../store/rooms';

/** A message as a notification shows it. */
export const previewOf = ({ atom, content }: ChatMessage) =>
  atom?.name ?? plainText(content).trim();

/** An active member's client checks in about once a minute. */
function isInactive(store: Store, memberId: number): boolean {
  const idleSeconds = secondsNow() - (store.onlineSince.get(memberId) ?? 0);
  return idleSeconds >= choicesOf(store, memberId).chatInactiveMinutes * MINUTE;
}

/** Notifies the chat's subscribers who have been inactive for as long as they chose. */
export function announceMessage(actor: Actor, room: Room, message: ChatMessage): void {
  const readerIds = [...room.subscriberIds].filter(
    (id) => room.memberIds.has(id) && isInactive(actor.store, id),
  );
  const subject = {
    id: chatEntryId(room.id),
    messageId: message.id,
    body: previewOf(message),
    route: `/rooms/${room.id}/chat`,
  };
  notifyOf(actor, subject, new Map(readerIds.map((id) => [id, 'chat'])));
}
