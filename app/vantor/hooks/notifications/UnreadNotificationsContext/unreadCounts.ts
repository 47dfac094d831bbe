import { roomLinkId } from 'app/vantor/hooks/shared/roomLinkId';

/** How much the member has not read yet: of each room by its link's id, and of the lists below. */
export type UnreadCounts = Readonly<Record<string, number>>;

export const UnreadKey = { homeFeed: 'qh', privatePosts: 'qpp', inbox: 'qnf' } as const;

/**
 * The counts after news from some room. What the news holds takes the place of what was known, and the
 * home feed is added up anew from its rooms.
 */
export function withNews(
  counts: UnreadCounts,
  news: UnreadCounts,
  homefeedRoomIds: readonly number[] = [],
): UnreadCounts {
  const next = { ...counts, ...news };
  const homeFeed = homefeedRoomIds
    .map((roomId) => next[roomLinkId(roomId)])
    .reduce<number>((sum, count) => (typeof count === 'number' ? sum + count : sum), 0);
  return { ...next, [UnreadKey.homeFeed]: homeFeed };
}

const HIGHEST = 99;

/** As it stands on a badge. */
export const shownCount = (count = 0) => (count > HIGHEST ? (`${HIGHEST}+` as const) : count);
