import { roomLinkId } from 'app/vantor/hooks/shared/roomLinkId';

/** Unread counts, keyed by a room's menu link id or by an `UnreadKey`. */
export type UnreadCounts = Readonly<Record<string, number>>;

export const UnreadKey = { homeFeed: 'qh', privatePosts: 'qpp', inbox: 'qnf' } as const;

/** Merges a room's updated counts and recomputes the home feed total from its rooms. */
export function mergeCounts(
  counts: UnreadCounts,
  update: UnreadCounts,
  homefeedRoomIds: readonly number[] = [],
): UnreadCounts {
  const next = { ...counts, ...update };
  const homeFeed = homefeedRoomIds
    .map((roomId) => next[roomLinkId(roomId)])
    .reduce<number>((sum, count) => (typeof count === 'number' ? sum + count : sum), 0);
  return { ...next, [UnreadKey.homeFeed]: homeFeed };
}

const HIGHEST = 99;

/** Formats a count for a badge. */
export const shownCount = (count = 0) => (count > HIGHEST ? (`${HIGHEST}+` as const) : count);
