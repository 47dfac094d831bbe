import { recordVisit } from '../analytics/recordVisit';
import type { Actor } from '../context';
import { failure, found } from '../guards';
import { markEntriesRead } from '../inbox/notify';
import { visibleRoom } from '../rooms/roomAccess';
import { appIdOf } from '../store/organisation';
import { isRead, mayKnowOfPost, maySeePost, type Post, placeOf } from '../store/posts';
import { showsInHomefeed } from '../store/rooms';
import { unreadChanged } from './unreadChanged';

/** Returns the post, or throws "not found" if the member may not see it. */
export function visiblePost({ store, member }: Pick<Actor, 'store' | 'member'>, id: number): Post {
  const post = store.posts.get(id);
  return found(post && maySeePost(store, post, member) ? post : undefined, 'Post');
}

/** Like `visiblePost`, but also returns a post that has been deleted. */
export function knownPost({ store, member }: Pick<Actor, 'store' | 'member'>, id: number): Post {
  const post = store.posts.get(id);
  return found(post && mayKnowOfPost(store, post, member) ? post : undefined, 'Post');
}

/** Opening a post marks it as read; there is no separate mutation for that. */
export function openPost(actor: Actor, id: number): Post {
  const { store, member } = actor;
  const post = knownPost(actor, id);
  if (post.status !== 'published' || post.deleted) return post;
  const isNew = !isRead(store, post, member);
  store.views.set(post.id, member.id);
  recordVisit(actor, 'post', post.id);
  if (isNew) unreadChanged(actor, [member.id], placeOf(post), 'read_post');
  markEntriesRead(actor, post.id);
  return post;
}

type MarkRead = (actor: Actor, roomId: number) => void;

/** "Mark all as read" by kind of list. */
const MARK_ALL_READ: Record<string, MarkRead> = {
  home: (actor) => {
    const { store, member, publish } = actor;
    for (const room of store.rooms.all()) {
      if (showsInHomefeed(room, member)) readUpToNow(actor, room.id);
    }
    const action = 'read_all_posts';
    publish('allPostsReadHomefeed', { appId: appIdOf(store), userId: member.id, action });
    unreadChanged(actor, [member.id], 0, action);
  },
  room: (actor, roomId) => {
    const { store, member, publish } = actor;
    readUpToNow(actor, visibleRoom(actor, roomId).id);
    const action = 'read_all_loop_posts';
    publish('allPostsReadRoom', { appId: appIdOf(store), userId: member.id, roomId, action });
    unreadChanged(actor, [member.id], roomId, action);
  },
  notifications: (actor) => markEntriesRead(actor),
};

function readUpToNow({ store, member }: Actor, roomId: number): void {
  store.readUntil.set(roomId, member.id, store.publishedPosts);
}

export function markAllRead(actor: Actor, type: string, roomId: number): void {
  const mark = MARK_ALL_READ[type];
  if (!mark) throw failure(`Nothing can be read of the type ${type}`, 'BAD_USER_INPUT');
  mark(actor, roomId);
}
