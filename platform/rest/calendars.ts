/*
 * Writes events as iCalendar text, for one post or for a whole room. Both routes identify the
 * reader by cookies or by a name and password, check that this reader may see the post or room,
 * and turn each event into lines through `entryFor`. `calendarFile` wraps the lines and joins
 * them. The reader is passed down to the entries, because the place shown may depend on who asks.
 */
import { memberByPassword } from '../passwords';
import { withoutEntities } from '../plainText';
import { calendarTimesOf, eventsIn } from '../posts/calendar';
import { valueFor } from '../posts/fieldAccess';
import { dayOf, type EventTimes } from '../posts/occurrences';
import { endOf } from '../posts/status';
import type { Store } from '../store';
import type { Member } from '../store/members';
import { maySeePost, type Post } from '../store/posts';
import { mayReadRoom } from '../store/rooms';
import { memberOfCookies } from './memberOfCookies';
import { type Call, route } from './route';
import { Reply } from './send';

const MS = 1000;
const HALF_DAY = 12 * 3600;

/** Formats a timestamp for iCalendar: 20301231T235900Z. */
const stamp = (seconds: number) => new Date(seconds * MS).toISOString().replace(/[-:]|\.\d+/g, '');

/**
 * Punctuation is escaped before line breaks. In the other order, the backslash of each new '\\n'
 * would itself be doubled. 'Tea, cake' becomes 'Tea\\, cake'.
 */
const escaped = (text: string) => text.replace(/[\\,;]/g, '\\$&').replace(/\r\n?|\n/g, '\\n');

/**
 * Timed events are written in UTC, all-day events as bare dates. If an all-day event ends at 23:00
 * on 5 May because of a clock change, twelve hours more give 11:00 on 6 May, and DTEND names the
 * 6th.
 */
function periodOf(times: EventTimes) {
  if (!times.allDayChecked)
    return [`DTSTART:${stamp(times.start_datetime)}`, `DTEND:${stamp(endOf(times))}`];
  const date = (seconds: number) => dayOf(seconds, times).replaceAll('-', '');
  // The end is exclusive. Noon is on the right day even after a clock change.
  return [
    `DTSTART;VALUE=DATE:${date(times.start_datetime)}`,
    `DTEND;VALUE=DATE:${date(endOf(times) + HALF_DAY)}`,
  ];
}

/**
 * The UID is built from the post's id and the site's host, so it stays the same in each export and
 * calendar programs can update an entry instead of adding a second one. A change of host gives
 * every event a new UID.
 */
function entryFor(store: Store, post: Post, times: EventTimes, reader: Member) {
  const place = valueFor(store, post, reader, 'place');
  return [
    'BEGIN:VEVENT',
    `UID:${post.id}@${new URL(store.url).host}`,
    `DTSTAMP:${stamp(post.editedTimestamp ?? post.createdTimestamp)}`,
    ...periodOf(times),
    `SUMMARY:${escaped(withoutEntities(post.title))}`,
    ...(place ? [`LOCATION:${escaped(String(place))}`] : []),
    'END:VEVENT',
  ];
}

/**
 * iCalendar ends each line with CRLF, and the empty last item adds one after END:VCALENDAR. The
 * name goes into the quoted header as it is, so callers should keep to simple names such as a word
 * and an id.
 */
function calendarFile(name: string, lines: string[]) {
  const head = ['BEGIN:VCALENDAR', 'VERSION:2.0', 'PRODID:-//Platform//Events//EN'];
  return new Reply(200, [...head, ...lines, 'END:VCALENDAR', ''].join('\r\n'), {
    'Content-Type': 'text/calendar; charset=utf-8',
    'Content-Disposition': `attachment; filename="${name}.ics"`,
  });
}

/**
 * A calendar program that subscribes to a room has no cookies, nor has the system's browser, in which
 * the phone app opens an event's file. They ask for the name and password.
 */
function subscriber({ store, headers: { authorization = '' } }: Call): Member | undefined {
  const [, encoded = ''] = /^Basic (.+)/i.exec(authorization) ?? [];
  const credentials = Buffer.from(encoded, 'base64').toString();
  // The name ends at the first colon, and the password may contain more: 'jun:a:b' gives 'jun' and
  // 'a:b'.
  const [, name, password] = /^([^:]+):(.+)$/s.exec(credentials) ?? [];
  const member = memberByPassword(store, name, password);
  // A disabled member counts as not signed in, even with the right password.
  return member?.disabled ? undefined : member;
}

/**
 * The password is checked only if the cookies yield no member.
 */
const readerOf = (call: Call) => memberOfCookies(call) ?? subscriber(call);

/**
 * The header makes the client ask for a name and password and repeat the request with the Basic
 * header that `subscriber` reads.
 */
const askForPassword = new Reply(
  401,
  { error: 'Please sign in' },
  { 'WWW-Authenticate': 'Basic realm="Calendar", charset="UTF-8"' },
);

/** Exports an event, or all events of a room, as an .ics file. The URLs are easy to guess. */
export const calendarRoutes = [
  route('GET /ics_for_post/:id/events.json', (call) => {
    const { store, params } = call;
    const member = readerOf(call);
    if (!member) return askForPassword;

    const post = store.posts.get(Number(params.id));
    // Stays falsy if the post is missing, hidden from the reader or has no calendar times, and all
    // three cases get the same 404.
    const times = post && maySeePost(store, post, member) && calendarTimesOf(store, post, member);
    if (!times) return new Reply(404, { error: 'No such event' });
    return calendarFile(`event-${post.id}`, entryFor(store, post, times, member));
  }),

  route('GET /loops/:id/calendars.ics', (call) => {
    const { store, params } = call;
    const member = readerOf(call);
    if (!member) return askForPassword;

    const room = store.rooms.get(Number(params.id));
    if (!room || !mayReadRoom(room, member)) return new Reply(404, { error: 'No such room' });
    // The calendar's name comes before the entries. A room without events still gets a file, with
    // the name alone.
    return calendarFile(`calendar-${room.id}`, [
      `X-WR-CALNAME:${escaped(room.name)}`,
      ...eventsIn(store, [room], member).flatMap(({ post, times }) =>
        entryFor(store, post, times, member),
      ),
    ]);
  }),
];
