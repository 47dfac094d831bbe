import {
  type UnreadCounts,
  UnreadKey,
} from 'app/vantor/hooks/notifications/UnreadNotificationsContext/unreadCounts';
import { ROOM_LINK_PREFIX } from 'app/vantor/hooks/shared/roomLinkId';
import { PostListType, postListKey } from '../query/postListRequest';

export interface PostListRefetchStatus {
  key: string;
  shouldRefetch: boolean;
  /** When the list was last loaded, in Unix seconds; unset after a local change. */
  timestamp?: number;
}

/** The lists that have been loaded in this session, by key. */
export type PostListRegister = Readonly<Record<string, PostListRefetchStatus>>;

export type RefetchEntry = Pick<PostListRefetchStatus, 'key' | 'shouldRefetch'>;

/** Maps an unread count's key to its post list's key; undefined if it has no post list. */
export function getPostListKey(unreadKey: string): string | undefined {
  if (unreadKey === UnreadKey.homeFeed) return PostListType.home;
  if (unreadKey === UnreadKey.privatePosts) return PostListType.privatePosts;
  if (!unreadKey.startsWith(ROOM_LINK_PREFIX)) return undefined;
  return postListKey({ type: PostListType.rooms, id: unreadKey.slice(ROOM_LINK_PREFIX.length) });
}

/** Records loaded lists and flags stale ones. A list that was never loaded is not flagged. */
export function withEntries(
  register: PostListRegister,
  entries: RefetchEntry[],
  now: number,
): PostListRegister {
  const next: Record<string, PostListRefetchStatus> = { ...register };
  for (const { key, shouldRefetch } of entries) {
    if (!shouldRefetch) next[key] = { key, shouldRefetch, timestamp: now };
    else if (next[key]) next[key] = { key, shouldRefetch };
  }
  return next;
}

/** Flags the lists whose unread counts have changed. They keep the time of their last load. */
export function withCounts(
  register: PostListRegister,
  before: UnreadCounts,
  counts: UnreadCounts,
): PostListRegister {
  const flagged = Object.keys(counts).flatMap((unreadKey) => {
    const key = getPostListKey(unreadKey);
    const list = key ? register[key] : undefined;
    const hasChanged = before[unreadKey] !== undefined && before[unreadKey] !== counts[unreadKey];
    return list && hasChanged ? [{ ...list, shouldRefetch: true }] : [];
  });
  if (!flagged.length) return register;
  return { ...register, ...Object.fromEntries(flagged.map((list) => [list.key, list])) };
}
