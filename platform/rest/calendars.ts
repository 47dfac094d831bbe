import { endOf, timesOf } from '../posts/status';
import { maySeePost, type Post } from '../store/posts';
import { memberOfCookies } from './memberOfCookies';
import { route } from './route';
import { Reply } from './send';

const MS = 1000;

/** Formats a timestamp for iCalendar: 20301231T235900Z. */
const stamp = (seconds: number) => new Date(seconds * MS).toISOString().replace(/[-:]|\.\d+/g, '');

const escaped = (text: string) => text.replace(/[\\,;]/g, '\\$&').replace(/\r\n?|\n/g, '\\n');

function entryFor(post: Post, url: string): string | undefined {
  const times = timesOf(post);
  if (!times) return undefined;
  const place = post.form.place?.value;
  return [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Platform//Events//EN',
    'BEGIN:VEVENT',
    `UID:${post.id}@${new URL(url).host}`,
    `DTSTAMP:${stamp(post.createdTimestamp)}`,
    `DTSTART:${stamp(times.start_datetime)}`,
    `DTEND:${stamp(endOf(times))}`,
    `SUMMARY:${escaped(post.title)}`,
    ...(place ? [`LOCATION:${escaped(String(place))}`] : []),
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ].join('\r\n');
}

/** Exports an event as an .ics file. */
export const calendarRoutes = [
  route('GET /ics_for_post/:id/events.json', (call) => {
    const { store, params } = call;
    const member = memberOfCookies(call);
    if (!member) return new Reply(401, { error: 'Please sign in' });

    const post = store.posts.get(Number(params.id));
    const entry = post && maySeePost(store, post, member) ? entryFor(post, store.url) : undefined;
    if (!entry) return new Reply(404, { error: 'No such event' });
    return new Reply(200, entry, {
      'Content-Type': 'text/calendar; charset=utf-8',
      'Content-Disposition': `attachment; filename="event-${params.id}.ics"`,
    });
  }),
];
