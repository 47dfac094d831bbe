import { secondsNow } from '../clock';
import { failure } from '../guards';
import type { Store } from '../store';
import type { Member } from '../store/members';
import { isCurrent, type Post } from '../store/posts';
import type { Room } from '../store/rooms';
import type { EventTimes } from './occurrences';
import { timesShownTo } from './status';
import { isZone } from './zones';

const MS = 1000;
/** No time zone is further from UTC, in seconds. */
const WIDEST_OFFSET = 14 * 3600;

export interface RoomEvent {
  post: Post;
  room: Room;
  times: EventTimes;
}

/** Calendar files have no room for a fifth digit of the year. */
const LAST_MOMENT = Date.UTC(9999, 11, 30) / MS;

const isPossible = (seconds: unknown): seconds is number =>
  typeof seconds === 'number' && seconds > 0 && seconds < LAST_MOMENT;

/**
 * When an event takes place, in whole seconds, if the reader may know. Stored values are unchecked:
 * an impossible end or zone is left out, and so is an event without a possible start.
 */
export function calendarTimesOf(store: Store, post: Post, reader: Member): EventTimes | undefined {
  const times = timesShownTo(store, post, reader);
  if (!isPossible(times?.start_datetime)) return undefined;
  const { start_datetime: start, end_datetime: end, creator_timezone: zone } = times;
  return {
    ...times,
    start_datetime: Math.floor(start),
    end_datetime: isPossible(end) ? Math.floor(end) : null,
    creator_timezone: isZone(zone) ? zone : undefined,
  };
}

/** The published events of the rooms whose time the reader may know, earliest first. */
export function eventsIn(store: Store, rooms: readonly Room[], reader: Member): RoomEvent[] {
  const roomsById = new Map(rooms.map((room) => [room.id, room]));
  return store.posts
    .filter(isCurrent)
    .flatMap((post) => {
      const room = roomsById.get(post.roomId ?? 0);
      const times = room && calendarTimesOf(store, post, reader);
      return times ? { post, room, times } : [];
    })
    .sort((a, b) => a.times.start_datetime - b.times.start_datetime);
}

function monthStart(seconds: number, monthsLater = 0) {
  const date = new Date(seconds * MS);
  return Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + monthsLater) / MS;
}

function parseMonth(monthYear: string) {
  const [, month, year] = /^(1[0-2]|[1-9])-(\d{4})$/.exec(monthYear) ?? [];
  if (!month) throw failure('The month must look like 3-2024', 'BAD_USER_INPUT');
  return Date.UTC(Number(year), Number(month) - 1) / MS;
}

/**
 * A month such as "3-2024" in Unix seconds, widened because the caller's zone is unknown. For the
 * same reason, two months count as current around the turn of a month.
 */
export function monthRange(monthYear?: string | null, now = secondsNow()) {
  const first = monthYear ? parseMonth(monthYear) : now - WIDEST_OFFSET;
  const last = monthYear ? first : now + WIDEST_OFFSET;
  return { from: monthStart(first) - WIDEST_OFFSET, to: monthStart(last, 1) + WIDEST_OFFSET };
}
