import { onSessionChange } from 'app/_helpers/auth/sessionChanged';

const byRoom = new Map<number, string[]>();
onSessionChange(() => byRoom.clear());

/** A chat's refused messages, oldest first. They outlast the composer: a refusal can come late. */
export function refusedMessagesOf(roomId: number): string[] {
  const messages = byRoom.get(roomId) ?? [];
  byRoom.set(roomId, messages);
  return messages;
}
