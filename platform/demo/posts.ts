/*
 * Turns the feed's seeds and the weather readings into stored posts. Both become entries with a
 * time and a deferred add, and these run oldest first because a post gets its sort position at the
 * moment it is added. A seed's text passes through three stages: image placeholders become
 * markers, the markup is converted, and markers and room names are then replaced. Files go into a
 * fitting field of the post's form, or else into its attachments. Rooms, folders, forms and
 * members have to exist already.
 */
import { DAY, dayAt, HOUR, secondsNow } from '../clock';
import { found } from '../guards';
import { escapeHTML } from '../plainText';
import { filesOf } from '../posts/formValues';
import { expandSeries } from '../posts/series';
import type { Store } from '../store';
import { newPost, nextPublishedAs, type Post } from '../store/posts';
import { addCourse, addFile, addImage, addVideo } from './attachments';
import { everybody } from './feed/everybody';
import { gardens } from './feed/gardens';
import { glass } from './feed/glass';
import { namedIn, storedHTML } from './feed/markup';
import { office } from './feed/office';
import { personal } from './feed/personal';
import type { PostSeed } from './feed/seed';
import { shops } from './feed/shops';
import { threads } from './feed/threads';
import { FORMS } from './forms';
import type { Format } from './images';
import type { SceneName } from './images/scenes';
import { seedReactions } from './reactions';
import { idOf } from './rooms';
import { readings, weatherPlace } from './weather';

/**
 * Timestamps here are in seconds, while Date expects milliseconds.
 */
const MS = 1000;
/**
 * The position in this joined list is passed to seedReactions, so a seed inserted early changes
 * that number for all those after it.
 */
const SEEDS = [...gardens, ...glass, ...shops, ...office, ...everybody, ...personal, ...threads];
const UNREAD_READINGS = 4;

/**
 * Adding is deferred so that entries from both sources can be sorted before any of them takes a
 * sort position.
 */
interface Entry {
  at: number;
  add(): void;
}

/** Seeds all posts in chronological order. */
export function seedPosts(store: Store): void {
  const now = secondsNow();
  const entries: Entry[] = SEEDS.map((seed, index) => {
    const at = now - Math.round(seed.ago * HOUR);
    return { at, add: () => seedReactions(store, seed, addSeed(store, seed, at), index) };
  });

  // Thousands of posts, so clone one template: building each from scratch is ten times slower.
  const reading = newPost({ ...weatherPlace(store), title: '', status: 'published' });
  // Holds up to five posts, the newest last: the four that stay unread and, in front of them, the
  // last one read.
  let lastReadings: Post[] = [];
  for (const { at, title, text } of readings(now)) {
    // The copy is shallow, so apart from the fields set here the readings share the template's
    // nested values. Changing one of those in place would change it for all readings.
    const add = () => {
      const form = { text: { name: 'text', value: text } };
      const publishedAs = nextPublishedAs(store);
      const post = { ...reading, title, form, publishedAs, createdTimestamp: at };
      lastReadings = [...lastReadings.slice(-UNREAD_READINGS), store.posts.add(post)];
    };
    entries.push({ at, add });
  }

  // Entries of the same second keep their order, with seeds before readings, because the sort is
  // stable.
  for (const { add } of entries.sort((a, b) => a.at - b.at)) add();
  const [lastRead] = lastReadings;
  // If the last five readings are A to E, everybody has read up to A, and B to E are unread. This
  // has to follow the loop above, which fills the list.
  for (const { id } of store.members.all()) {
    store.readUntil.set(lastRead?.roomId ?? 0, id, lastRead?.publishedAs);
  }
}

function addSeed(store: Store, seed: PostSeed, at: number): Post {
  const place = placeOf(store, seed);
  // Inline images are added before the post, since its text has to contain their ids.
  const { text, imageIds } = withImages(store, seed.text);
  const { mentions, tags } = namedIn(seed.text);
  // Compared with undefined because 0 is a valid day to schedule for. Posts that are not out get
  // position 0 and take none from the sequence.
  const isOut = !seed.draft && seed.scheduled === undefined;
  const post = store.posts.add(
    newPost({
      ...place,
      authorId: idOf(seed.by),
      title: escapeHTML(seed.title),
      tags,
      mentions: mentions.map((alias) => ({ user_id: idOf(alias), alias })),
      status: isOut ? 'published' : seed.draft ? 'draft' : 'scheduled',
      scheduledTime: seed.scheduled === undefined ? null : dayAt(seed.scheduled, 9),
      publishedAs: isOut ? nextPublishedAs(store) : 0,
      createdTimestamp: at,
      editedTimestamp: seed.edited ? at + HOUR : null,
      prohibitComments: seed.quiet ?? false,
      featured: seed.featured ?? false,
      archived: seed.archived ?? false,
      recipientIds: (seed.to ?? []).map(idOf),
    }),
  );
  const set = (name: string, value: unknown) => {
    post.form[name] = { name, value };
  };
  // A post outside any room keeps its text under body. Ready-made HTML is stored as it is, without
  // the conversion or the replacements.
  set(post.roomId === null ? 'body' : 'text', seed.html ?? linked(store, storedHTML(text)));
  if (seed.html) store.pages.add(seed.html);
  // Runs after the text is set, so a seed's form can replace it. The event, task and tasting
  // fields below in turn replace entries of the same name.
  for (const [name, value] of Object.entries(seed.form ?? {})) set(name, value);
  const isCourse = post.formId === FORMS.training;
  const videos = seed.video ? [addVideo(store, seed.video, isCourse)] : [];
  if (seed.event) {
    set('event_datetime', eventTimes(seed.event));
    set('place', seed.event.place);
    if (seed.event.contact) set('contact', contactOf(store, seed.event.contact));
  }
  if (seed.task) {
    set('due_date', dayAt(seed.task.due, 12));
    // A task due on day 2 is High, on day 5 Medium and on day 7 Low.
    set('priority', seed.task.due < 3 ? 'High' : seed.task.due < 7 ? 'Medium' : 'Low');
    set('assigned_to', seed.task.who.map((name) => `users-${idOf(name)}`).join(','));
  }
  if (seed.tasting) {
    set('day', dayAt(seed.tasting.day, 12));
    set('hosts', `users-${idOf(seed.tasting.host)}`);
    set('contact', contactOf(store, seed.tasting.host));
  }

  const images = (seed.images ?? []).map((image) => addImage(store, image));
  const files = (seed.files ?? []).map((file) => addFile(store, file));
  if (seed.course) files.push(addCourse(store, seed.course));
  // Chosen before the files are distributed, so an image that moves into a form field can still be
  // the cover.
  post.coverAttachmentId = images[0] ?? videos[0] ?? null;
  // unlessField also writes to the form, so these calls do more than build the list. What remains
  // is attached in this order: inline images, images, videos, files.
  post.attachmentIds = [
    ...imageIds,
    ...unlessField(store, post, 'images', images),
    ...unlessField(store, post, 'video_private', videos),
    ...unlessField(store, post, 'files', files),
  ];
  // Needs the form and the attachment list to be complete, because it looks up the files from the
  // post.
  for (const file of filesOf(store, post)) file.ownerId = post.authorId;
  expandSeries(store, post);
  return post;
}

/** Puts files into the form's field of this type, if any. Returns the ids left to attach. */
function unlessField(store: Store, post: Post, type: string, ids: number[]): number[] {
  // The field is found by its type but filled under its name. With a field of type images called
  // gallery, ids 5 and 6 become the value of gallery and nothing is left to attach.
  const field = store.forms.get(post.formId)?.fields.find((one) => one.type === type);
  if (!field || !ids.length) return ids;
  post.form[field.name] = { name: field.name, value: ids };
  return [];
}

function placeOf(store: Store, seed: PostSeed) {
  // A seed without a place is a private post and gets a form but no room or folder.
  if (!seed.in) return { formId: FORMS.privatePost };
  // The place is written as room/folder, so neither name may contain a slash.
  const [roomName, folderName] = seed.in.split('/');
  const room = store.rooms.find(({ name }) => name === roomName);
  const folder = store.folders.find(
    ({ roomId, name }) => roomId === room?.id && name === folderName,
  );
  // Stops the seeding at a misspelt place instead of storing a post without a folder.
  if (!folder) throw new Error(`There is no folder ${seed.in}`);
  return { roomId: folder.roomId, folderId: folder.id, formId: folder.formId };
}

/**
 * The parts are scene, format and width. A square scene of width 300 that is added as image 12
 * becomes INLINE:12:300, and later an image tag with that id and 300px.
 */
const INLINE_IMAGE = /\{\{(.+?)\|(.+?)\|(\d+)\}\}/g;
/** An image placeholder: it survives the markup conversion and is then replaced by its tag. */
const MARKER = /INLINE:(\d+):(\d+)/g;

function withImages(store: Store, text: string) {
  const imageIds: number[] = [];
  const marked = text.replace(INLINE_IMAGE, (_, scene: SceneName, format: Format, width) => {
    const id = addImage(store, [scene, format], true);
    imageIds.push(id);
    return `INLINE:${id}:${width}`;
  });
  return { text: marked, imageIds };
}

/** Replaces room names in double brackets with URLs, which the client renders as room names. */
function linked({ url, rooms }: Store, html: string): string {
  return html
    .replace(MARKER, '<img src="INLINE_IMAGE:$1" style="width: $2px;" class="fr-fic fr-dii">')
    .replace(/\[\[(.+?)\]\]/g, (_, name) => {
      // Names are compared in escaped form, because the text is already HTML at this point.
      const room = rooms.find((one) => escapeHTML(one.name) === name);
      return `${url}/rooms/${room?.id}`;
    });
}

function contactOf({ members }: Store, username: string) {
  const { id, firstName, ...member } = found(members.get(idOf(username)), 'Contact');
  const { displayName: name, avatarSrc: image } = member;
  return { type: 'users', id, name, image, button_label: `Write to ${firstName}` };
}

/**
 * In the order of getDay, which counts from 0 for Sunday.
 */
const WEEKDAYS = ['SU', 'MO', 'TU', 'WE', 'TH', 'FR', 'SA'];

/**
 * Six weekly dates on the weekday of the first, as seen in the server's own time zone.
 */
const everyWeek = (start: number) => ({
  repeat: 'weekly',
  interval: 1,
  weekDays: WEEKDAYS[new Date(start * MS).getDay()],
  until: null,
  count: 6,
});

function eventTimes({ day, hour, hours = 1, days = 1, weekly }: NonNullable<PostSeed['event']>) {
  // An event without an hour lasts all day, while hour 0 is a real start at midnight.
  const allDay = hour === undefined;
  const start = dayAt(day, hour ?? 0);
  // An all-day event ends at the start of its last day, so three days end two days after the
  // start. A timed one lasts an hour unless told otherwise.
  return {
    allDayChecked: allDay,
    start_datetime: start,
    end_datetime: allDay ? start + (days - 1) * DAY : start + hours * HOUR,
    creator_timezone: new Intl.DateTimeFormat().resolvedOptions().timeZone,
    reminders: allDay ? [-1] : [1440, 60],
    recurring: weekly ? everyWeek(start) : 'none',
    lockout: false,
    lockout_datetime: null,
    attendanceLockout: false,
    attendanceLockout_datetime: null,
  };
}
