import { DAY, secondsNow } from '../clock';
import type { Store } from '../store';
import { idOf } from './rooms';

/** Marks a few members as online, and gives those with an account in use a sign-in history. */
export function seedPresence(store: Store): void {
  for (const { id } of store.members.filter(({ disabled }) => !disabled)) {
    const first = secondsNow() - (700 - id * 9) * DAY;
    store.sessions.activity.set(id, { first, last: secondsNow() - (id % 9) * DAY });
  }
  for (const username of ['kwabena', 'priya', 'siobhan', 'thandi', 'niall']) {
    store.onlineSince.set(idOf(username), secondsNow());
  }
}
