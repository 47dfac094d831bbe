import type { Actor } from '../context';
import { attendeeIdsOf, isOver, typeOf } from '../posts/status';
import { searchSubscribersOf } from '../search/savedSearches';
import type { Store } from '../store';
import { type Comment, isOpenTo } from '../store/comments';
import type { NotificationKind } from '../store/inbox';
import { isCurrent, maySeePost, type Post } from '../store/posts';
import { assigneesOf } from '../tasks/taskState';
import { notify, type Reasons } from './notify';

export const assigneeIdsOf = (store: Store, post: Post) =>
  assigneesOf(store, post).map(({ id }) => id);

/** Notifies assignees, mentioned members, recipients and subscribers of a new post. */
export function announcePost(actor: Actor, post: Post): void {
  // The actor may be the approver rather than the author.
  const author = actor.store.members.get(post.authorId) ?? actor.member;
  const reasons = reasonsForPost(actor.store, post);
  if (post.notifyPolicy !== 'silent') {
    for (const id of assigneeIdsOf(actor.store, post)) reasons.set(id, 'task_assigned');
  }
  notify({ ...actor, member: author }, post, reasons);
}

/** Edits are announced only where people act on the details. */
const ANNOUNCED_EDITS = new Set(['task', 'help_desk', 'event']);

/**
 * Notifies an edited post’s followers and attendees, and everyone who would be told of it if it were new.
 * `later` are the other occurrences that the edit applies to.
 */
export function announceEdit(
  actor: Actor,
  post: Post,
  assignedBefore: number[],
  later: Post[],
): void {
  const { store } = actor;
  if (post.notifyPolicy === 'silent' || !ANNOUNCED_EDITS.has(typeOf(store, post))) return;
  const followers = store.followers.of(post.id).map(([memberId]) => memberId);
  const audience = reasonsForPost(store, post).keys();
  const assigned = assigneeIdsOf(store, post);
  const attending = [post, ...later]
    .filter((date) => isCurrent(date) && !isOver(date))
    .flatMap((date) => attendeeIdsOf(store, date));
  const reasons = pickReasons(store, post, [
    ['task_assigned', assigned.filter((id) => !assignedBefore.includes(id))],
    ['following_post', [...followers, ...audience, ...assigned, ...attending]],
  ]);
  notify(actor, post, reasons);
}

/** Who to notify of a post and why: mentions, recipients, followers and matching searches. */
export function reasonsForPost(store: Store, post: Post): Reasons {
  if (post.notifyPolicy === 'silent') return new Map();
  const room = store.rooms.get(post.roomId ?? 0);
  const folder = store.folders.get(post.folderId ?? 0);
  const followers = store.members.filter(({ followedMemberIds }) =>
    followedMemberIds.includes(post.authorId),
  );
  return pickReasons(store, post, [
    ['mentioned', post.mentions.map(({ user_id }) => user_id)],
    ['private_message', post.recipientIds],
    // Requests go to the owners, not to whoever follows the room.
    ['subscribed_loop', room?.options.requestRoom ? room.ownerIds : room?.subscriberIds],
    ['subscribed_folder', room?.options.requestRoom ? undefined : folder?.subscriberIds],
    ['following_user', followers.map(({ id }) => id)],
    ['subscribed_search', searchSubscribersOf(store, post)],
    ['targeted', post.notifyPolicy === 'allMembers' ? room?.memberIds : undefined],
  ]);
}

export function announceComment(actor: Actor, post: Post, comment: Comment, toAll: boolean): void {
  const { store } = actor;
  const everyone = toAll ? store.rooms.get(post.roomId ?? 0)?.memberIds : undefined;
  const targeted = pickReasons(store, post, [['targeted', everyone]]);
  const reasons = new Map([...targeted, ...reasonsForComment(store, post, comment)]);
  const readers = store.members.pick([...reasons.keys()]);
  for (const reader of readers) if (!isOpenTo(store, comment, reader)) reasons.delete(reader.id);
  notify(actor, post, reasons);
}

/** Comments carry no list of mentions, so they are read from the text. */
function mentionedIn({ members }: Store, body: string): number[] {
  const words = new Set(body.toLowerCase().match(/(?<=^|[\s>;(])@[\p{L}\d_.-]*[\p{L}\d_]/gu));
  return members.filter(({ alias }) => words.has(`@${alias.toLowerCase()}`)).map(({ id }) => id);
}

/** Who to notify of a comment: mentions, the parent's author, the post's author and followers. */
export function reasonsForComment(store: Store, post: Post, { parentId, body }: Comment): Reasons {
  const parent = store.comments.get(parentId);
  const followers = store.followers.of(post.id).map(([memberId]) => memberId);
  return pickReasons(store, post, [
    ['mentioned', mentionedIn(store, body)],
    ['replied_to_comment', parent && [parent.authorId]],
    ['replied_to_post', [post.authorId, ...followers]],
  ]);
}

/** Tells the author once, however often the member takes the like back and gives it again. */
export function announceLike(actor: Actor, post: Post): void {
  const { store, member } = actor;
  if (store.announcedLikes.has(post.id, member.id)) return;
  store.announcedLikes.set(post.id, member.id);
  notify(actor, post, pickReasons(store, post, [['like', [post.authorId]]]));
}

/** Picks the first matching reason per member, skipping members who can't see the post. */
function pickReasons(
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
