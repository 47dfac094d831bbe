import { secondsNow } from '../clock';
import type { Store } from '.';
import { isAdministrator, type Member } from './members';
import { offeredPlugin } from './plugins';
import { administersRoom, mayEnterRoom, mayReadRoom, showsInHomefeed } from './rooms';

export interface FormValue {
  name: string;
  value: unknown;
}

export interface Mention {
  user_id: number;
  alias: string;
}

/** Who is notified of a post: nobody, the whole room, or those who asked for it. */
export const NOTIFY_POLICIES = ['silent', 'allMembers', 'standard'] as const;
export type NotifyPolicy = (typeof NOTIFY_POLICIES)[number];

/** A post's place in a recurring event. */
export interface Occurrence {
  /** Shared by all occurrences. */
  id: number;
  /** The start that the rule gave it. It stays when only this occurrence is moved. */
  slot: number;
  /** The zone that the series had then. */
  creator_timezone?: string;
  /** The first occurrence stands for the series in the home feed and in unread counts. */
  isLeading: boolean;
  /** It was edited on its own, or moved to a day that its rule does not name. */
  isSplit: boolean;
}

export interface Post {
  id: number;
  /** Null for a private post. */
  roomId: number | null;
  folderId: number | null;
  formId: number;
  authorId: number;
  title: string;
  /** Values by field name; fields with files hold a list of attachment ids. */
  form: Record<string, FormValue>;
  coverAttachmentId: number | null;
  attachmentIds: readonly number[];
  tags: readonly string[];
  mentions: readonly Mention[];
  /** Pending posts await a room owner's approval; scheduled ones are published automatically. */
  status: 'draft' | 'scheduled' | 'pending' | 'published';
  scheduledTime: number | null;
  /** Saved with the draft, because a scheduled post is published without a request. */
  notifyPolicy: NotifyPolicy;
  /** Publish sequence number. Lists sort by it, newest first. */
  publishedAs: number;
  createdTimestamp: number;
  editedTimestamp: number | null;
  prohibitComments: boolean;
  featured: boolean;
  archived: boolean;
  /** When it last left the archive, which restarts the auto-archive period. */
  restoredTimestamp?: number;
  /** When a ticket was closed. */
  closedTimestamp?: number;
  deleted: boolean;
  series: Occurrence | null;
  /** Who can read a private post, apart from its author. */
  recipientIds: readonly number[];
  /** Its values in the places it has moved away from, by room and field; see `movePost`. */
  leftValues: ReadonlyMap<string, FormValue>;
  /** The rooms that it has moved away from. */
  formerRoomIds: ReadonlySet<number>;
}

export const isPrivate = ({ roomId }: Post) => roomId === null;

/** Whether the member may read the post, its comments and its files. */
export const maySeePost = (store: Store, post: Post, member: Member) =>
  !post.deleted && mayKnowOfPost(store, post, member);

/**
 * Drafts are known to their author, private posts also to recipients, others to the room. Authors
 * keep a post after leaving its room, unless they would need an invitation to return. This outlasts
 * a deletion, so that clients can say that the post was deleted.
 */
export function mayKnowOfPost(store: Store, post: Post, member: Member): boolean {
  const isAuthor = post.authorId === member.id;
  if (post.status === 'draft' || post.status === 'scheduled') return isAuthor;
  const room = post.roomId === null ? undefined : store.rooms.get(post.roomId);
  if (!room) {
    // Whoever has opened a post learns that it is gone with its room.
    const hasOpened = post.roomId !== null && store.views.has(post.id, member.id);
    return isAuthor || hasOpened || post.recipientIds.includes(member.id);
  }
  if (isAuthor) return mayEnterRoom(room, member);
  return post.status === 'pending' ? administersRoom(room, member) : mayReadRoom(room, member);
}

/** The author, room owners, administrators, and any member of a wiki room. */
export function mayEditPost(store: Store, post: Post, member: Member): boolean {
  if (post.authorId === member.id || isAdministrator(member)) return true;
  const room = post.roomId === null ? undefined : store.rooms.get(post.roomId);
  if (!room) return false;
  return room.ownerIds.has(member.id) || (room.options.wiki && room.memberIds.has(member.id));
}

/** Like `mayEditPost`, unless a plugin reserves published posts for a list of editors. */
export function mayChangePost(store: Store, post: Post, member: Member): boolean {
  const plugin = offeredPlugin(store, 'AdminOnlyEditPermissions', member);
  if (!plugin || post.status !== 'published') return mayEditPost(store, post, member);
  const isListed = Array.isArray(plugin.options) && plugin.options.includes(member.username);
  return isListed || member.adminLevel === 'super';
}

/** Administrators may feature posts, and so may room owners if the room allows it. */
export function mayFeaturePost({ rooms }: Store, { roomId }: Post, member: Member): boolean {
  const room = rooms.get(roomId ?? 0);
  const isOwners = room?.options.allowRoomOwnersToFeaturePosts && administersRoom(room, member);
  return isOwners || isAdministrator(member);
}

/** Published, and neither archived nor deleted. */
export const isCurrent = ({ status, archived, deleted }: Post) =>
  status === 'published' && !archived && !deleted;

/** Comments can be turned off for one post or for its whole room. */
export const hasCommentsOff = ({ rooms }: Store, { prohibitComments, roomId }: Post) =>
  prohibitComments || !!rooms.get(roomId ?? 0)?.options.prohibitComments;

export const isLaterOccurrence = ({ series }: Post) => series?.isLeading === false;

export function isRead({ views, readUntil }: Store, post: Post, { id }: Member): boolean {
  return (
    post.authorId === id ||
    isLaterOccurrence(post) ||
    views.has(post.id, id) ||
    post.publishedAs <= (readUntil.at(placeOf(post), id) ?? 0)
  );
}

/** The post's key for "mark all as read": its room id, or 0 for private posts. */
export const placeOf = ({ roomId }: Post) => roomId ?? 0;

type Needed = 'formId' | 'authorId' | 'title';

/** A new post. Omitted fields default to those of an empty draft. */
export function newPost(seed: Pick<Post, Needed> & Partial<Post>): Omit<Post, 'id'> {
  return {
    roomId: null,
    folderId: null,
    form: {},
    coverAttachmentId: null,
    attachmentIds: [],
    tags: [],
    mentions: [],
    status: 'draft',
    scheduledTime: null,
    notifyPolicy: 'standard',
    publishedAs: 0,
    createdTimestamp: secondsNow(),
    editedTimestamp: null,
    prohibitComments: false,
    featured: false,
    archived: false,
    deleted: false,
    series: null,
    recipientIds: [],
    leftValues: new Map(),
    formerRoomIds: new Set(),
    ...seed,
  };
}

/** Allocates the next publish sequence number. */
export function nextPublishedAs(store: Store): number {
  store.publishedPosts += 1;
  return store.publishedPosts;
}

export interface UnreadCounts {
  /** By room id, for rooms with unread posts only. */
  rooms: Map<number, number>;
  homefeed: number;
  privatePosts: number;
}

/** The member's unread counts, computed in one pass over all posts. */
export function unreadCounts(store: Store, member: Member): UnreadCounts {
  const rooms = new Map<number, number>();
  let privatePosts = 0;
  for (const post of store.posts.all()) {
    if (!isCurrent(post) || isRead(store, post, member)) continue;
    if (post.roomId === null) privatePosts += Number(maySeePost(store, post, member));
    else if (store.rooms.get(post.roomId)?.memberIds.has(member.id)) {
      rooms.set(post.roomId, (rooms.get(post.roomId) ?? 0) + 1);
    }
  }
  let homefeed = 0;
  for (const [roomId, count] of rooms) {
    const room = store.rooms.get(roomId);
    if (room && showsInHomefeed(room, member)) homefeed += count;
  }
  return { rooms, homefeed, privatePosts };
}
