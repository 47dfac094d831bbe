/*
 * Sets up a weekly newsletter, a deleted monthly one, and the finished job for the weekly one's
 * last sending. The settings of the weekly one also give the time of that job, and `schedule` is
 * called for it at the end. Rooms, members, posts and the organisation's logo are read from the
 * store, so they have to be seeded before.
 */
import { DAY, secondsNow } from '../clock';
import { nextSending } from '../newsletters/nextSending';
import { addressOf, schedule } from '../newsletters/sendNewsletters';
import { newestFirst } from '../posts/lists';
import type { Store } from '../store';
import { isCurrent } from '../store/posts';

const timeZone = 'Europe/London';
const NEW_POSTS = 4;

const LAST_WEEK = [
  ['The ferry has a new timetable', 'From Monday the first boat docks at 8:40.'],
  ['Frost cloth, please', 'Cover the lower beds before you leave on Thursday.'],
];

/** A weekly digest of the news, which has been sent once, and one that is switched off. */
export function seedNewsletters(store: Store): void {
  // The ids come in the order of the store's rooms, not of the names, and a name without a room is
  // left out.
  const idsOf = (...names: string[]) =>
    store.rooms.filter(({ name }) => names.includes(name)).map(({ id }) => id);
  const roomIds = idsOf('Lakeside news');
  const news = store.posts
    .filter((post) => roomIds.includes(post.roomId ?? 0) && isCurrent(post))
    .sort(newestFirst);
  // The list is sorted newest first, so index 4 is the fifth newest post. Taking its `publishedAs`
  // as the mark leaves the four newer posts for the next sending. With four posts or fewer the
  // mark is 0.
  const weekly = store.newsletters.add({
    settings: { frequency: 'weekly', dayOfWeek: 'FR', time: '09:00 AM', timeZone },
    htmlBodyDesignTemplate: design(store, 'This week by the lake'),
    subjectText: 'This week by the lake',
    status: 'active',
    roomIds,
    sentUpTo: news[NEW_POSTS]?.publishedAs ?? 0,
  });
  store.newsletters.add({
    settings: { frequency: 'monthly', dayOfWeek: 'MO', time: '04:30 PM', timeZone },
    htmlBodyDesignTemplate: design(store, 'From the gardens'),
    subjectText: 'From the gardens',
    status: 'deleted',
    roomIds: idsOf('Upper gardens', 'Bees'),
    sentUpTo: 0,
  });

  // Counted from seven days ago, the next weekly sending is the latest one that has already
  // passed.
  const sentAt = nextSending(weekly.settings, secondsNow() - 7 * DAY);
  const readers = store.members.pick([...(store.rooms.get(roomIds[0] ?? 0)?.memberIds ?? [])]);
  // Goes to the members of the news room. Those without an address drop out, since `flatMap` turns
  // the empty list into nothing.
  store.newsletterJobs.add({
    newsletterId: weekly.id,
    roomIds,
    status: 'done',
    scheduledAt: sentAt,
    updatedAt: sentAt,
    emails: readers.flatMap((member) => addressOf(member) ?? []),
    htmlBody: `<!doctype html><html><body style="font-family:sans-serif"><h1>This week by the lake</h1>${LAST_WEEK.map(([title, text]) => `<h2>${title}</h2><p>${text}</p>`).join('')}</body></html>`,
    subjectText: weekly.subjectText,
  });
  schedule(store, weekly);
}

/**
 * Describes the email as a stack of three blocks: the logo, the title and a placeholder for the
 * posts. The logo's address is read when this is called, so a later change of the settings doesn't
 * reach the design.
 */
function design({ organisation }: Store, title: string) {
  // Shared by the heading and the text. The heading spreads it first and then sets its own size,
  // so 26px replaces 14px.
  const text = { containerPadding: '10px', fontSize: '14px', lineHeight: '140%' };
  const contents = [
    {
      type: 'image',
      values: {
        containerPadding: '10px',
        textAlign: 'center',
        src: { url: organisation.settings.app_logo, width: 240 },
      },
    },
    {
      type: 'heading',
      values: {
        ...text,
        headingType: 'h1',
        fontSize: '26px',
        textAlign: 'center',
        text: title,
      },
    },
    { type: 'text', values: { ...text, text: '<p>[NEWSLETTER_POSTS]</p>' } },
  ];
  return { schemaVersion: 9, body: { rows: [{ cells: [1], columns: [{ contents }] }] } };
}
