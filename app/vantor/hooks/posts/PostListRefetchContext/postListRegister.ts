import { type UnreadCounts, UnreadKey } from 'app/vantor/hooks/notifications';
import { ROOM_LINK_PREFIX } from 'app/vantor/hooks/shared/roomLinkId';
import { PostListType, postListKey } from '../query/postListRequest';

export interface PostListRefetchStatus {
  key: string;
  shouldRefetch: boolean;
  /** When the list was loaded last, in Unix seconds; unknown after a change made here. */
  timestamp?: number;
}

/** The lists that have been loaded in this session, by key. */
export type PostListRegister = Readonly<Record<string, PostListRefetchStatus>>;

export type RefetchEntry = Pick<PostListRefetchStatus, 'key' | 'shouldRefetch'>;

/** The list whose unread posts a count tells of; none for counts of other things. */
export function getPostListKey(unreadKey: string): string | undefined {
  if (unreadKey === UnreadKey.homeFeed) return PostListType.home;
  if (unreadKey === UnreadKey.privatePosts) return PostListType.privatePosts;
  if (!unreadKey.startsWith(ROOM_LINK_PREFIX)) return undefined;
  return postListKey({ type: PostListType.rooms, id: unreadKey.slice(ROOM_LINK_PREFIX.length) });
}

/** Notes lists that have been loaded, and flags those that are to load again if they ever were. */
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
    const isNews = before[unreadKey] !== undefined && before[unreadKey] !== counts[unreadKey];
    return list && isNews ? [{ ...list, shouldRefetch: true }] : [];
  });
  if (!flagged.length) return register;
  return { ...register, ...Object.fromEntries(flagged.map((list) => [list.key, list])) };
}
