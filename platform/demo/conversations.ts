/*
 * Creates the demo's group and one-to-one chats as private rooms and fills them with messages.
 * Members have to exist already, since usernames are resolved to ids here.
 */
import type { Store } from '../store';
import { DEFAULT_OPTIONS, newRoom, UNNAMED_DIRECT_MESSAGE } from '../store/rooms';
import { historyOf, seedMessages } from './chatMessages';
import { SCRIPTS } from './chatScripts';
import { idOf } from './rooms';

const GROUPS: [name: string, members: string][] = [
  ['Saturday market', 'siobhan camila ana jun noor ada'],
  ['Early shift', 'kwabena jun greta rasmus oleksandr jacek'],
  ['Heating, round three', 'marisol ada tomasz oleksandr ingrid'],
];

/**
 * The order of the two names is part of the key into SCRIPTS.
 */
const PAIRS = [
  'jun kwabena',
  'jun ada',
  'jun greta',
  'ada tomasz',
  'ada priya',
  'ada marisol',
  'tomasz priya',
  'marisol niall',
];

const LONG_CHAT = { name: 'Early shift', length: 3000 };

/** Group chats and one-to-one chats, with their messages. */
export function seedConversations(store: Store): void {
  const converse = (type: 'chat' | 'directMessage', name: string, members: string) => {
    const memberIds = members.split(' ').map(idOf);
    // Members and subscribers get separate sets, so changing one leaves the other alone. A group
    // is owned by its first member, a pair by both.
    const room = store.rooms.add(
      newRoom({
        name,
        type,
        isPrivate: true,
        options: { ...DEFAULT_OPTIONS, hidePostsFromHomefeed: true },
        memberIds: new Set(memberIds),
        subscriberIds: new Set(memberIds),
        ownerIds: new Set(type === 'chat' ? memberIds.slice(0, 1) : memberIds),
      }),
    );
    const script = SCRIPTS[type === 'chat' ? name : members] ?? [];
    // "Early shift" has 7 scripted lines, so 2,993 are generated and placed before them. Other
    // chats ask for none.
    const missing = name === LONG_CHAT.name ? LONG_CHAT.length - script.length : 0;
    seedMessages(store, room, [...historyOf(members.split(' '), missing), ...script]);
  };
  for (const [name, members] of GROUPS) converse('chat', name, members);
  for (const members of PAIRS) converse('directMessage', UNNAMED_DIRECT_MESSAGE, members);
}
