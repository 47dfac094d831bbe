/*
 * Gives a few members people to follow and a subscribed saved search, so usernames must already
 * resolve through `idOf`.
 */
import { secondsNow } from '../clock';
import type { Store } from '../store';
import { idOf } from './rooms';

const FOLLOWS = [
  { username: 'ada', members: ['aroha'], keyword: 'frost' },
  { username: 'tomasz', members: ['lucia', 'vikram'], keyword: 'oolong' },
];

/** The members and searches that some members follow. */
export function seedFollows(store: Store): void {
  for (const { username, members, keyword } of FOLLOWS) {
    const memberId = idOf(username);
    // A member missing from the store is skipped here, yet the saved search below is still added.
    store.members.get(memberId)?.followedMemberIds.push(...members.map(idOf));
    store.savedSearches.add({
      memberId,
      name: `News about ${keyword}`,
      params: `q=${keyword}&`,
      subscribed: true,
      createdTimestamp: secondsNow(),
    });
  }
}
