import { isDeepStrictEqual } from 'node:util';
import type { Actor } from '../context';
import { badInput } from '../guards';
import type { Store } from '../store';
import type { Post } from '../store/posts';
import { mayWriteField } from './fieldAccess';
import { placePost } from './movePost';
import {
  atPlace,
  changer,
  dayOf,
  type EventTimes,
  endOf,
  endsBeforeStart,
  hasNewEnd,
  keepsPlaces,
  laterOccurrences,
  movedAlong,
  movedTo,
  placeAfter,
  repeats,
} from './occurrences';
import type { PostChanges } from './publishPost';
import { timesOf } from './status';

const slotOf = ({ series }: Post) => series?.slot ?? 0;

/** A post's series in chronological order, deleted occurrences included. */
export const seriesOf = (store: Store, { series }: Post) =>
  series
    ? store.posts
        .filter((post) => post.series?.id === series.id)
        .sort((a, b) => slotOf(a) - slotOf(b))
    : [];

export function occurrencesAfter(store: Store, post: Post): Post[] {
  const all = seriesOf(store, post);
  return all.slice(all.indexOf(post) + 1);
}

/** Rejects a rule that can't be expanded, before anything is changed. */
export function requireValidRule(form: PostChanges['form'], edit?: SeriesEdit): void {
  const times = form?.event_datetime?.value as EventTimes | undefined;
  if (!times) return;
  try {
    laterOccurrences(times);
  } catch {
    throw badInput('The repeat rule of this event is not valid');
  }
  if (endsBeforeStart(times) && (!edit || changesSeries(edit, times)))
    throw badInput('The series ends before it starts');
}

/** A single occurrence may move anywhere, even past the last day of its series. */
function changesSeries({ before, isForAll }: SeriesEdit, after: EventTimes): boolean {
  const change = { before: timesOf(before) ?? after, after };
  return !before.series || (isForAll && (hasNewEnd(change) || !keepsPlaces(change)));
}

/**
 * The later occurrences by the day that each has now. They move along with the event, and deleted ones
 * stay deleted.
 */
function byDay(later: Post[], before: EventTimes, after: EventTimes): Map<string, Post> {
  const hasMoved = before.start_datetime !== after.start_datetime;
  const starts = hasMoved
    ? movedAlong(before, after, later.length).map(({ start_datetime }) => start_datetime)
    : later.map(slotOf);
  return new Map(
    later.flatMap((other, index) => {
      const start = starts[index];
      // An all-day series may have been edited in another zone since its places were given.
      return start ? [[dayOf(start, hasMoved ? after : { ...other.series }), other]] : [];
    }),
  );
}

/**
 * Creates, moves or drops the occurrences after a post, so that they follow its rule. A new rule keeps
 * only those on days that remain: nobody has agreed to come on another. Returns the changed posts.
 */
export function expandSeries(store: Store, post: Post, before = timesOf(post)): Post[] {
  const times = timesOf(post);
  if (!times || (!post.series && !repeats(times))) return [];
  const existing = occurrencesAfter(store, post);
  const all = seriesOf(store, post);
  const earlier = all.slice(0, all.indexOf(post));
  const { creator_timezone } = times;
  const place = { id: post.series?.id ?? post.id, creator_timezone, isLeading: false };

  const change = changer({ before: before ?? times, after: times });
  const placed = post.series && before ? placeAfter(post.series, { before, after: times }) : times;
  const kept = byDay(existing, before ?? times, placed);
  const occurrences = laterOccurrences(placed, earlier.length).map((next) => {
    const { start_datetime: slot } = next;
    const occurrence = kept.get(dayOf(slot, times)) ?? copyOf(store, post);
    const { series } = occurrence;
    const own = series && timesOf(occurrence);
    setTimes(occurrence, own ? movedTo(next, own, series, change) : next);
    occurrence.series = { ...place, slot, isSplit: series?.isSplit ?? false };
    return occurrence;
  });
  const dropped = existing.filter((other) => !occurrences.includes(other));
  dropped.forEach(drop);

  const { start_datetime: slot } = placed;
  const isSplit = slot !== times.start_datetime;
  post.series = repeats(times) ? { ...place, slot, isSplit } : null;
  chooseLeader(store, earlier[0] ?? post);
  return [...occurrences, ...dropped];
}

function setTimes(post: Post, value: EventTimes): void {
  post.form = { ...post.form, event_datetime: { name: 'event_datetime', value } };
}

const drop = (post: Post) => void Object.assign(post, { deleted: true, series: null });

function copyOf(store: Store, post: Post): Post {
  const copy = store.posts.add({ ...post, id: undefined, series: null, featured: false });
  store.followers.set(copy.id, copy.authorId);
  return copy;
}

/**
 * Of those that are left, the first occurrence in the room with most of them leads its series. One that was
 * moved to a private room would hide the others from the home feed.
 */
export function chooseLeader(store: Store, post: Post): void {
  const all = seriesOf(store, post);
  const left = all.filter(({ deleted }) => !deleted);
  const inRoomOf = ({ roomId }: Post) => left.filter((other) => other.roomId === roomId).length;
  const most = Math.max(...left.map(inRoomOf));
  const leader = left.find((one) => inRoomOf(one) === most);
  for (const one of all) if (one.series) one.series.isLeading = one === leader;
}

const SHARED = ['title', 'coverAttachmentId', 'attachmentIds', 'tags', 'mentions'] as const;

/** Repeats an edit on a later occurrence. What the edit didn't touch keeps its own value. */
function repeatEdit(actor: Actor, before: Post, after: Post, occurrence: Post): void {
  const { store, member } = actor;
  const folder = store.folders.get(after.folderId ?? 0);
  // One that was moved to another room on its own stays there, unless the whole event changes rooms.
  const isInReach = before.roomId !== after.roomId || before.roomId === occurrence.roomId;
  if (folder && before.folderId !== after.folderId && isInReach)
    placePost(actor, occurrence, folder);
  occurrence.editedTimestamp = after.editedTimestamp;
  for (const key of SHARED) {
    if (!isDeepStrictEqual(before[key], after[key]))
      Object.assign(occurrence, { [key]: after[key] });
  }
  // Another form may have a field of the same name that takes other values, such as files.
  if (occurrence.formId !== after.formId) return;
  for (const [name, entry] of Object.entries(after.form)) {
    const isChanged = name !== 'event_datetime' && !isDeepStrictEqual(before.form[name], entry);
    if (isChanged && mayWriteField(store, occurrence, name, member)) occurrence.form[name] = entry;
  }
}

/**
 * Repeats an edit of an event's times on the later occurrences. Unless it moves the event, they stay where
 * they are, and only a new end drops or adds some. Returns the changed posts.
 */
function repeatTimes(store: Store, post: Post, before?: EventTimes): Post[] {
  const after = timesOf(post);
  if (!post.series || !before || !after) return expandSeries(store, post, before);
  const change = { before, after };
  const isNewEnd = hasNewEnd(change);
  if (isNewEnd) shareEnd(store, post, after);
  if (!keepsPlaces(change)) return expandSeries(store, post, before);

  const later = occurrencesAfter(store, post);
  const changed = changer(change);
  for (const one of later) {
    const own = timesOf(one);
    if (own) setTimes(one, changed(own));
  }
  if (!isNewEnd) return later;
  const all = seriesOf(store, post);
  const { count, until } = endOf(after);
  const isPastEnd = (one: Post) =>
    count ? all.indexOf(one) >= count : until && dayOf(slotOf(one), { ...one.series }) > until;
  later.filter(isPastEnd).forEach(drop);
  return [...later, ...continueSeries(store, post)];
}

/** Adds what a later end asks for. It goes on as the last occurrence, which may differ from the first. */
function continueSeries(store: Store, post: Post): Post[] {
  const all = seriesOf(store, post);
  const rest = all.slice(all.indexOf(post) + 1);
  const isModel = (one: Post) => !one.deleted && !one.archived && !one.series?.isSplit;
  const last = rest.findLast(isModel) ?? post;
  const { series } = last;
  const times = timesOf(last);
  if (!series || !times) return [];
  const next = laterOccurrences(atPlace(times, series), all.indexOf(last));
  return next.slice(all.length - all.indexOf(last) - 1).map((value) => {
    const copy = copyOf(store, last);
    setTimes(copy, value);
    copy.series = { ...series, slot: value.start_datetime, isLeading: false, isSplit: false };
    return copy;
  });
}

/** A new end holds for the whole series, or the next edit of another occurrence would take it back. */
function shareEnd(store: Store, post: Post, times: EventTimes): void {
  const all = seriesOf(store, post);
  const { count, until } = repeats(times) ? endOf(times) : { count: 1, until: null };
  // A number that is already reached ends the series here.
  const reached = all.indexOf(post) + Number(repeats(times));
  const end = { count: count && Math.max(count, reached), until };
  for (const one of all) {
    const own = one === post ? undefined : timesOf(one);
    if (own && repeats(own))
      setTimes(one, { ...own, recurring: { ...Object(own.recurring), ...end } });
  }
}

export interface SeriesEdit {
  /** The post before the edit. */
  before: Post;
  /** Whether the edit also applies to the later occurrences. */
  isForAll: boolean;
}

/** Brings a series in line with a post that was just published or edited. */
export function updateSeries(actor: Actor, post: Post, edit?: SeriesEdit) {
  const { store, publish } = actor;
  const { before = post, isForAll = false } = edit ?? {};
  if (post.series && !isForAll) {
    post.series.isSplit = true;
    chooseLeader(store, post);
    return;
  }
  const later = occurrencesAfter(store, post);
  for (const occurrence of later) repeatEdit(actor, before, post, occurrence);
  chooseLeader(store, post);
  const keepsTimes = post.series && isDeepStrictEqual(timesOf(before), timesOf(post));
  const changed = keepsTimes ? later : repeatTimes(store, post, timesOf(before));
  for (const occurrence of changed) publish('postPublished', occurrence);
  if (!changed.length) return;
  publish('recurringEventsDoneProcessing', post);
  if (edit?.before.status === 'published') publish('postPublishedInRoom', post);
}
