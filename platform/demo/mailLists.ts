import type { Store } from '../store';

/** Every so many members has an address that bounced. */
const BOUNCING = 17;

/** Blocked senders, and addresses that get no more mail. */
export function seedMailLists(store: Store): void {
  store.blacklist.add({ text: '@prize-draws.example', type: 'domain', deleted: false });
  store.blacklist.add({ text: 'invoices@quick-pay.example', type: 'email', deleted: false });
  for (const { emails } of store.members.filter(({ id }) => id % BOUNCING === 0)) {
    for (const { id } of emails) store.suppressedEmails.add(id);
  }
}
