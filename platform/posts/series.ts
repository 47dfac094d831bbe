import { isDeepStrictEqual } from 'node:util';
import type { Actor } from '../context';
import { badInput } from '../guards';
import type { Store } from '../store';
import type { Post } from '../store/posts';
import { mayWriteField } from './fieldAccess';
import { placePost } from './movePost';
import {
  dayOf,
  type EventTimes,
  endsBeforeStart,
  laterOccurrences,
  movedAlong,
  withOwnTimes,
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

export const occurrencesAfter = (store: Store, post: Post) =>
  seriesOf(store, post).filter((other) => slotOf(other) > slotOf(post));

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
const changesSeries = ({ before, isForAll }: SeriesEdit, times: EventTimes) =>
  !before.series || (isForAll && !isDeepStrictEqual(timesOf(before), times));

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
      return start ? [[dayOf(start, after), other]] : [];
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
  const earlier = seriesOf(store, post).filter((other) => slotOf(other) < slotOf(post));
  const { creator_timezone } = times;
  const place = { id: post.series?.id ?? post.id, creator_timezone, isLeading: false };

  const change = { before: before ?? times, after: times };
  const kept = byDay(existing, change.before, times);
  const occurrences = laterOccurrences(times, earlier.length).map((next) => {
    const { start_datetime: slot } = next;
    const occurrence = kept.get(dayOf(slot, times)) ?? copyOf(store, post);
    const { series } = occurrence;
    const own = series?.isSplit && timesOf(occurrence);
    const value = own ? withOwnTimes(own, series, next, change) : next;
    occurrence.form = { ...occurrence.form, event_datetime: { name: 'event_datetime', value } };
    occurrence.series = { ...place, slot, isSplit: series?.isSplit ?? false };
    return occurrence;
  });
  const dropped = existing.filter((other) => !occurrences.includes(other));
  for (const other of dropped) Object.assign(other, { deleted: true, series: null });

  post.series = repeats(times) ? { ...place, slot: times.start_datetime, isSplit: false } : null;
  chooseLeader(store, earlier[0] ?? post);
  return [...occurrences, ...dropped];
}

const repeats = ({ recurring }: EventTimes) => Boolean(recurring) && recurring !== 'none';

function copyOf(store: Store, post: Post): Post {
  const copy = store.posts.add({ ...post, id: undefined, series: null, featured: false });
  store.followers.set(copy.id, copy.authorId);
  return copy;
}

/** The first occurrence that is left leads its series. */
export function chooseLeader(store: Store, post: Post): void {
  const all = seriesOf(store, post);
  const leader = all.find(({ deleted }) => !deleted);
  for (const one of all) if (one.series) one.series.isLeading = one === leader;
}

const SHARED = ['title', 'coverAttachmentId', 'attachmentIds', 'tags', 'mentions'] as const;

/** Repeats an edit on a later occurrence. What the edit didn't touch keeps its own value. */
function repeatEdit(actor: Actor, before: Post, after: Post, occurrence: Post): void {
  const { store, member } = actor;
  const folder = store.folders.get(after.folderId ?? 0);
  if (folder) placePost(actor, occurrence, folder);
  occurrence.editedTimestamp = after.editedTimestamp;
  for (const key of SHARED) {
    if (!isDeepStrictEqual(before[key], after[key]))
      Object.assign(occurrence, { [key]: after[key] });
  }
  for (const [name, entry] of Object.entries(after.form)) {
    const isChanged = name !== 'event_datetime' && !isDeepStrictEqual(before.form[name], entry);
    if (isChanged && mayWriteField(store, occurrence, name, member)) occurrence.form[name] = entry;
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
    return;
  }
  const later = occurrencesAfter(store, post);
  for (const occurrence of later) repeatEdit(actor, before, post, occurrence);
  const keepsTimes = post.series && isDeepStrictEqual(timesOf(before), timesOf(post));
  const changed = keepsTimes ? later : expandSeries(store, post, timesOf(before));
  for (const occurrence of changed) publish('postPublished', occurrence);
  if (!changed.length) return;
  publish('recurringEventsDoneProcessing', post);
  if (edit?.before.status === 'published') publish('postPublishedInRoom', post);
}
