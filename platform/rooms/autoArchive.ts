import { DAY } from '../clock';
import type { Engine } from '../engine';
import { endOf, timesOf } from '../posts/status';
import { unreadChanged } from '../posts/unreadChanged';
import { isCurrent, type Post } from '../store/posts';

/** An event counts as active until it ends. */
function lastActive(post: Post): number {
  const times = timesOf(post);
  const { createdTimestamp, editedTimestamp, restoredTimestamp } = post;
  const eventEnd = times ? endOf(times) : 0;
  return Math.max(createdTimestamp, editedTimestamp ?? 0, restoredTimestamp ?? 0, eventEnd);
}

/** Archives the posts that had no edit or comment for as many days as their room allows. */
export function autoArchive({ store, events }: Engine, now: number): void {
  const publish = events.publish.bind(events);
  for (const room of store.rooms.filter(({ options }) => options.autoArchive.isActive)) {
    const limit = now - room.options.autoArchive.daysAfter * DAY;
    const recent = store.comments.filter((one) => !one.draft && one.createdTimestamp > limit);
    const discussed = new Set(recent.map(({ postId }) => postId));
    const idle = store.posts.filter(
      (post) =>
        post.roomId === room.id &&
        isCurrent(post) &&
        lastActive(post) <= limit &&
        !discussed.has(post.id),
    );
    for (const post of idle) {
      post.archived = true;
      publish('postPublished', post);
    }
    if (idle.length > 0) unreadChanged({ store, publish }, room.memberIds, room.id, 'shelve_post');
  }
}
