import type { Actor } from '../context';
import type { Store } from '../store';
import type { Comment } from '../store/comments';
import type { NotificationKind } from '../store/inbox';
import { maySeePost, type Post } from '../store/posts';
import { notify, type Reasons } from './notify';

/** Tells of a new post whoever has a reason to know. */
export function announcePost(actor: Actor, post: Post): void {
  // Somebody else may have approved it.
  const author = actor.store.members.get(post.authorId) ?? actor.member;
  notify({ ...actor, member: author }, post, reasonsToKnow(actor.store, post));
}

/** Whoever is named in a post or follows its room, folder or author, each with the strongest reason. */
export function reasonsToKnow(store: Store, post: Post): Reasons {
  const room = store.rooms.get(post.roomId ?? 0);
  const folder = store.folders.get(post.folderId ?? 0);
  const followers = store.members.filter(({ followedMemberIds }) =>
    followedMemberIds.includes(post.authorId),
  );
  return strongest(store, post, [
    ['mentioned', post.mentions.map(({ user_id }) => user_id)],
    ['private_message', post.recipientIds],
    ['subscribed_folder', folder?.subscriberIds],
    ['subscribed_loop', room?.subscriberIds],
    ['following_user', followers.map(({ id }) => id)],
  ]);
}

export function announceComment(actor: Actor, post: Post, comment: Comment): void {
  notify(actor, post, reasonsToAnswer(actor.store, post, comment));
}

/** The writer who is answered, the post's author, and whoever follows the post. */
export function reasonsToAnswer(store: Store, post: Post, { parentId }: Comment): Reasons {
  const answered = store.comments.get(parentId);
  const followers = store.followers.of(post.id).map(([memberId]) => memberId);
  return strongest(store, post, [
    ['replied_to_comment', answered && [answered.authorId]],
    ['replied_to_post', [post.authorId, ...followers]],
  ]);
}

export function announceLike(actor: Actor, post: Post): void {
  notify(actor, post, new Map([[post.authorId, 'like']]));
}

/** Everybody is told once, for the first reason that fits, and only of what they may see. */
function strongest(
  store: Store,
  post: Post,
  candidates: [NotificationKind, Iterable<number> | undefined][],
): Reasons {
  const reasons: Reasons = new Map();
  for (const [kind, memberIds = []] of candidates) {
    for (const id of memberIds) {
      const member = store.members.get(id);
      if (member && !reasons.has(id) && maySeePost(store, post, member)) reasons.set(id, kind);
    }
  }
  return reasons;
}
