import { secondsNow } from '../clock';
import type { Store } from '../store';
import { idOf } from './rooms';

/** Marks a few members as online. */
export function seedPresence(store: Store): void {
  for (const username of ['kwabena', 'priya', 'siobhan', 'thandi', 'niall']) {
    store.onlineSince.set(idOf(username), secondsNow());
  }
}
