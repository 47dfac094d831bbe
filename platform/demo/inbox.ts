import { reasonsToKnow } from '../inbox/announce';
import type { Store } from '../store';
import { putEntry } from '../store/inbox';
import { isCurrent, isRead } from '../store/posts';

/** Older posts have left the inboxes. */
const POSTS = 200;

/** Fills the inboxes as the latest posts would have, had somebody been there to see them come. */
export function seedInbox(store: Store): void {
  const latest = store.posts
    .filter(isCurrent)
    .sort((a, b) => a.publishedAs - b.publishedAs)
    .slice(-POSTS);
  for (const post of latest) {
    for (const [memberId, kind] of reasonsToKnow(store, post)) {
      const member = store.members.get(memberId);
      if (!member || memberId === post.authorId) continue;
      putEntry(store, memberId, {
        id: post.id,
        kind,
        actorId: post.authorId,
        timestamp: post.createdTimestamp,
        read: isRead(store, post, member),
      });
    }
  }
}
