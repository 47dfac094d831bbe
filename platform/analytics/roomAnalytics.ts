/*
 * Computes one room's figures for one month from the stored visits, posts and comments. The visits
 * to posts are grouped by member, by post, by place, by device and by day. The readers are worked
 * out first, because the remaining members are then divided among writers, mailed and not engaged
 * by what is left over. The result is a plain object whose inferred type is what the report code
 * builds on.
 */
import type { Context } from '../context';
import { filesOf } from '../posts/formValues';
import type { Store } from '../store';
import { choicesOf } from '../store/choices';
import type { Member } from '../store/members';
import { localeOf } from '../store/organisation';
import type { Post } from '../store/posts';
import type { Room } from '../store/rooms';
import type { Device, Visit } from '../store/visits';
import { activityIn, countMembers, ranked } from './activity';
import { dailySeries, monthPeriod } from './period';

const MOST_VIEWED = 50;
/**
 * The order of these keys is the order of the device figures. The Record type makes a new device
 * without a name a compile error.
 */
const DEVICE_NAMES: Record<Device, string> = {
  desktop: 'Desktop',
  phone: 'Smartphone',
  tablet: 'Tablet',
};

const countViews = (visits: Visit[]) => visits.length;
const postUrl = (room: Room, postId: number) => `/rooms/${room.id}/posts/${postId}`;

/**
 * The default of 0 views is for members who are listed without having opened a post.
 */
const entryOf = ({ id, displayName, avatarSrc, alias }: Member, views = 0) => ({
  id,
  displayName,
  avatarSrc,
  alias,
  views,
});

export type UserEntry = ReturnType<typeof entryOf>;

/** Splits readers at a third and two thirds of the most views. `range` is a band's lower bound. */
export function usageBands<Reader extends { views: number }>(readers: Reader[]) {
  // The leading 0 gives an empty list a maximum of 0 rather than -Infinity.
  const most = Math.max(0, ...readers.map(({ views }) => views));
  const band = (range: number, below: number) => ({
    range,
    users: readers.filter(({ views }) => views >= range && views < below),
  });
  // With 10 as the most views, top starts at ceil(20 / 3) = 7, middle covers 4 to 6 and low 1 to
  // 3. Each band ends below the start of the one above, so nobody is in two. With a maximum of 1,
  // top and middle both start at 1, so every reader with a view is in top.
  const top = band(Math.ceil((2 * most) / 3), Infinity);
  const middle = band(Math.ceil(most / 3), top.range);
  return { top, middle, low: band(Math.min(most, 1), middle.range) };
}

/** Whether one of these posts was due to reach the member by email. */
const wasMailed = (store: Store, room: Room, posts: Post[], { id, emails }: Member) =>
  choicesOf(store, id).notified.email &&
  emails.some(({ valid }) => valid) &&
  posts.some(
    ({ notifyPolicy, folderId }) =>
      notifyPolicy === 'allMembers' ||
      (notifyPolicy === 'standard' &&
        (room.subscriberIds.has(id) || store.folders.get(folderId ?? 0)?.subscriberIds.has(id))),
  );

/** A room's figures for a month given as "YYYY-MM". */
export function roomAnalytics({ store, member }: Context, room: Room, month: string) {
  const period = monthPeriod(month);
  const activity = activityIn(store, period, ({ roomId }) => roomId === room.id);
  const { newPosts, newComments, postViews } = activity;

  // Pairs each file with the post it belongs to, since links lead to the post. It runs on the
  // whole activity for looking files up, and on just the new posts and comments for the month's
  // count.
  const filesIn = ({ posts, comments }: Pick<typeof activity, 'posts' | 'comments'>) =>
    [
      ...posts.flatMap((post) => filesOf(store, post).map((file) => ({ file, postId: post.id }))),
      ...comments.flatMap(({ attachmentIds, postId }) =>
        store.attachments.pick(attachmentIds).map((file) => ({ file, postId })),
      ),
    ].filter(({ file }) => !file.inline);
  // If a file occurs twice, the later entry wins, and comments come after posts.
  const files = new Map(filesIn(activity).map((entry) => [entry.file.id, entry]));

  // Readers come from the visits, with no check here that they still belong to the room.
  const readers = ranked(postViews, ({ memberId }) => memberId).flatMap(([id, visits]) =>
    store.members.pick([id]).map((reader) => entryOf(reader, visits.length)),
  );
  const nonReaders = store.members
    .pick([...room.memberIds])
    .filter(({ id, disabled }) => !disabled && !readers.some((reader) => reader.id === id));
  // Writing takes the app too, even without opening a post.
  const authorIds = new Set([...newPosts, ...newComments].map(({ authorId }) => authorId));
  const writers = nonReaders.filter(({ id }) => authorIds.has(id));
  const others = nonReaders.filter(({ id }) => !authorIds.has(id));
  // Only the month's new posts count here, and writers are already taken out, so each remaining
  // member is either mailed or not engaged.
  const mailed = others.filter((other) => wasMailed(store, room, newPosts, other));

  // The measure runs on each device's visits separately, so a member who used a phone and a
  // desktop counts under both. Devices without views are left out.
  const byDevice = (measure: typeof countViews) =>
    Object.entries(DEVICE_NAMES)
      .map(([device, name]) => ({
        name,
        y: measure(postViews.filter((visit) => visit.device === device)),
      }))
      .filter(({ y }) => y > 0);
  const byDay = (measure: typeof countViews) =>
    dailySeries(period, postViews, measure, localeOf(store, member.language));
  // Visits without a known place are dropped here, so the map can add up to fewer views than the
  // room had.
  const places = postViews.flatMap(({ place }) => place ?? []);

  return {
    postsCount: newPosts.length,
    commentsCount: newComments.length,
    attachmentsCount: filesIn({ posts: newPosts, comments: newComments }).length,
    pageViews: postViews.length ? { overall: byDay(countViews), unique: byDay(countMembers) } : {},
    viewsByBrowser: { overall: byDevice(countViews), unique: byDevice(countMembers) },
    mostViewedPosts: ranked(postViews, ({ targetId }) => targetId)
      .slice(0, MOST_VIEWED)
      .map(([id, { length: views }]) => {
        // A post that is no longer in the store keeps its row, with an undefined name.
        return { id, name: store.posts.get(id)?.title, views, href: postUrl(room, id) };
      }),
    mostViewedAttachments: ranked(activity.visitsTo('file'), ({ targetId }) => targetId)
      .flatMap(([id, { length: views }]) => {
        // Visits to files that aren't in the map are dropped before the list is cut, so they don't
        // use up any of its places.
        const entry = files.get(id);
        return entry ? { id, name: entry.file.name, views, href: postUrl(room, entry.postId) } : [];
      })
      .slice(0, MOST_VIEWED),
    mapData: ranked(places, ({ latitude, longitude }) => `${latitude},${longitude}`).flatMap(
      ([, [place, ...repeats]]) => (place ? { ...place, deviations: 1 + repeats.length } : []),
    ),
    userPageViews: usageBands(readers),
    userEngagementMethod: {
      appEmail: [...readers, ...writers.map((writer) => entryOf(writer))],
      email: mailed.map((other) => entryOf(other)),
      notEngaged: others.filter((other) => !mailed.includes(other)).map((other) => entryOf(other)),
    },
  };
}

export type RoomAnalytics = ReturnType<typeof roomAnalytics>;
