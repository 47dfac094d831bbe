import { dayjs } from 'app/_helpers/dayjs';
import type { SearchForEventsQuery } from 'app/vantor/gql/generated/operations';
import type { EditedPost } from 'app/vantor/hooks/posts/subscriptions/PostUpdates';
import type { Theme } from 'lib/theme/theme';

export type FoundEvent = SearchForEventsQuery['searchForEvents'][number];
export type CalendarEvent = FoundEvent & { start: Date; end: Date; color: string };
interface PlacedEvent extends FoundEvent {
  start: Date;
  end: Date;
  /** Only if there are several folders to tell apart. */
  folderColor?: string;
  /** Only on the calendar of all rooms, which colours by room. */
  roomIndex?: number;
}
export type EventRoom = FoundEvent['room'] & { color: string };

const MS = 1000;

type FolderColors = ReadonlyMap<FoundEvent['folderId'], string>;

const FOLDER_COLORS = ['#a61d8d', '#ff5b69', '#f2bc68', '#5ad29a', '#5583f7'];

const randomColor = () =>
  `#${Math.floor(Math.random() * 0xffffff)
    .toString(16)
    .padStart(6, '0')}`;

export function folderColorsMap(events: readonly FoundEvent[]): FolderColors {
  const ids = [...new Set(events.map(({ folderId }) => folderId))];
  ids.sort((a, b) => (a ?? 0) - (b ?? 0));
  return new Map(ids.map((id, index) => [id, FOLDER_COLORS[index] ?? randomColor()]));
}

export const roomColor = ({ indexedBackgrounds, primary }: Theme['color'], roomIndex: number) =>
  indexedBackgrounds[roomIndex % indexedBackgrounds.length] ?? primary;

interface ColorContext {
  colors: Theme['color'];
  /** Unix seconds. */
  now: number;
}

function getEventColor(
  { start, end, folderColor, roomIndex }: PlacedEvent,
  { colors, now }: ColorContext,
) {
  if (roomIndex !== undefined) return roomColor(colors, roomIndex);
  if (dayjs(end).unix() < now) return colors.neutral[300];
  if (folderColor) return folderColor;
  return dayjs(start).unix() <= now ? colors.secondary || colors.neutral[400] : colors.primary;
}

/** Local midnight of the date that a time has in a zone. A missing or unknown zone is UTC. */
function dayInZone(timestamp: number, zone?: string | null) {
  const time = dayjs.unix(timestamp);
  try {
    return dayjs(time.tz(zone || 'UTC').format('YYYY-MM-DD'));
  } catch {
    return dayjs(time.utc().format('YYYY-MM-DD'));
  }
}

/** An all-day event covers its creator's calendar days, wherever it is viewed. */
export function eventPeriod({ allDay, startTimestamp, endTimestamp, creatorTimezone }: FoundEvent) {
  const start = allDay ? dayInZone(startTimestamp, creatorTimezone) : dayjs.unix(startTimestamp);
  const end = allDay
    ? dayInZone(endTimestamp, creatorTimezone).endOf('day')
    : dayjs.unix(endTimestamp);
  return { start: start.toDate(), end: end.toDate() };
}

/** Whether the calendar shows a post as it is now. An answer to an event, for one, changes nothing there. */
export function isShownAsIs(event: FoundEvent, post: EditedPost): boolean {
  const times = post.typeSpecificProps?.datetime;
  return (
    !post.deleted &&
    !post.archived &&
    post.roomId === event.room.id &&
    post.folder?.id === event.folderId &&
    post.content.title === event.text &&
    times?.start_datetime === event.startTimestamp &&
    (times.end_datetime ?? times.start_datetime) === event.endTimestamp &&
    Boolean(times.allDayChecked) === event.allDay &&
    (times.creator_timezone ?? null) === (event.creatorTimezone ?? null)
  );
}

export interface EventResponse {
  /** Identifies the search. */
  key: string;
  isGlobal: boolean;
  events: readonly FoundEvent[];
  folderColors: FolderColors;
}

export interface SavedEvents {
  /** The latest response to each search, newest first. */
  responses: readonly EventResponse[];
  /** In order of first appearance, which decides their colours. */
  rooms: readonly FoundEvent['room'][];
}

export const noEvents: SavedEvents = { responses: [], rooms: [] };

const uniqueById = <Item extends { id: number }>(items: readonly Item[]) => {
  const seen = new Set<number>();
  return items.filter(({ id }) => !seen.has(id) && seen.add(id));
};

export function addResponse(saved: SavedEvents, response: EventResponse): SavedEvents {
  // Writing to a map again keeps the place, and takes a room's new name.
  const rooms = new Map(saved.rooms.map((room) => [room.id, room]));
  for (const { room } of response.events) rooms.set(room.id, room);
  return {
    responses: [response, ...saved.responses.filter(({ key }) => key !== response.key)],
    rooms: [...rooms.values()],
  };
}

/** The newest copy of each event, earliest start first. */
export function calendarEvents({ responses, rooms }: SavedEvents): PlacedEvent[] {
  const events = responses.flatMap(({ events, folderColors, isGlobal }) =>
    events.map((event) => ({
      ...event,
      ...eventPeriod(event),
      folderColor: folderColors.size > 1 ? folderColors.get(event.folderId) : undefined,
      roomIndex: isGlobal ? rooms.findIndex(({ id }) => id === event.room.id) : undefined,
    })),
  );
  // One event with an impossible time must not cost the whole calendar.
  return uniqueById(events)
    .filter(({ start, end }) => !Number.isNaN(start.getTime() + end.getTime()))
    .sort((a, b) => a.start.getTime() - b.start.getTime());
}

export const colorEvents = (events: readonly PlacedEvent[], context: ColorContext) =>
  events.map((event): CalendarEvent => ({ ...event, color: getEventColor(event, context) }));

/** When an event last started or was over. Until the next one does, all keep their colours. */
export const lastTurn = (events: readonly PlacedEvent[], now: number) =>
  events
    .flatMap(({ start, end }) => [start.getTime() / MS, end.getTime() / MS + 1])
    .reduce((last, turn) => (turn <= now ? Math.max(last, turn) : last), 0);
