import { isDeepStrictEqual } from 'node:util';
import { RRuleTemporal, type TemporalZonedDateTime } from 'rrule-temporal';
import { isZone } from './zones';

/** The client's repeat rule. Numbers may arrive as strings. */
interface Rule {
  repeat?: string;
  interval?: number | string;
  weekDays?: string;
  day?: number | string;
  month?: string;
  count?: number | string | null;
  until?: string | null;
}

export interface EventTimes {
  allDayChecked?: boolean;
  start_datetime: number;
  end_datetime?: number | null;
  creator_timezone?: string;
  recurring?: Rule | 'none' | null;
  lockout_datetime?: number | null;
  attendanceLockout_datetime?: number | null;
}

/** A start that a rule gave, and the zone that the event had then. */
interface Place {
  slot: number;
  creator_timezone?: string;
  /** Whether the occurrence was changed on its own. */
  isSplit: boolean;
}

const MS = 1000;
/** No series is longer, whatever its rule asks for. */
export const MAX_OCCURRENCES = 366;
/** For a rule without an end. */
const DEFAULT_COUNTS: Record<string, number> = { daily: 30, weekly: 13, monthly: 12, yearly: 5 };
/** Smaller cut-offs are seconds before the start, and need no moving. */
const FIRST_ABSOLUTE_CUT_OFF = 1e9;

const secondsOf = (time: TemporalZonedDateTime) => time.epochMilliseconds / MS;

/** The library doesn't export its Temporal, but converts the start of a rule. */
export function zoned(
  seconds: number,
  { creator_timezone: timeZoneId = 'UTC' }: Pick<EventTimes, 'creator_timezone'>,
) {
  const dtstart = {
    timeZoneId,
    toString: () => `${new Date(seconds * MS).toISOString()}[${timeZoneId}]`,
  };
  return new RRuleTemporal({ freq: 'DAILY', count: 1, dtstart }).options().dtstart;
}

/**
 * The calendar day of a time in the event's zone, as "2030-12-31". Stored values are unchecked: an
 * impossible time has no day, and an unknown zone counts as UTC.
 */
export function dayOf(
  seconds: number,
  { creator_timezone: zone }: Pick<EventTimes, 'creator_timezone'>,
): string {
  if (Number.isNaN(new Date(seconds * MS).getTime())) return '';
  const known = isZone(zone) ? { creator_timezone: zone } : {};
  return zoned(seconds, known).toPlainDate().toString();
}

const clockOf = (seconds: number, times: Pick<EventTimes, 'creator_timezone'>) =>
  zoned(seconds, times).toPlainDateTime();

const lengthOf = (times: EventTimes) =>
  times.end_datetime &&
  clockOf(times.start_datetime, times).until(clockOf(times.end_datetime, times));

/** Moves an event to a start, with the same length on the clock. */
function mover(times: EventTimes) {
  const length = lengthOf(times);
  return (start: TemporalZonedDateTime): EventTimes => {
    const end = length && start.toPlainDateTime().add(length).toZonedDateTime(start.timeZoneId);
    return {
      ...movedBy(times, secondsOf(start) - times.start_datetime),
      end_datetime: end ? secondsOf(end) : null,
    };
  };
}

export const repeats = ({ recurring }: EventTimes) => Boolean(recurring) && recurring !== 'none';

/** How a series ends: after so many occurrences, or else on a day. */
export function endOf({ recurring }: EventTimes) {
  const { count, until }: Rule = Object(recurring);
  return count ? { count: Number(count), until: null } : { count: null, until: until ?? null };
}

/** Whether the rule's last day has passed when the event takes place. */
export function endsBeforeStart(times: EventTimes): boolean {
  const { recurring: rule } = times;
  if (!rule || rule === 'none' || rule.count || !rule.until) return false;
  return rule.until < dayOf(times.start_datetime, times);
}

/** The first days that a rule names from an event's start on. */
const startsBy = (rule: Rule, times: EventTimes, count: number) =>
  new RRuleTemporal({
    rruleString: `${rruleOf(rule)};COUNT=${count}`,
    dtstart: zoned(times.start_datetime, times),
  }).all();

/**
 * The times of the occurrences that follow an event, at the same clock times in its zone.
 * `earlier` occurrences count towards the rule's `count`. Throws for an invalid rule or zone.
 */
export function laterOccurrences(times: EventTimes, earlier = 0): EventTimes[] {
  const rule = times.recurring;
  if (!rule || rule === 'none') return [];
  const byDate = rule.until ? MAX_OCCURRENCES : DEFAULT_COUNTS[rule.repeat ?? ''];
  const total = Math.min(Number(rule.count || byDate), MAX_OCCURRENCES);
  const wanted = Math.trunc(total) - earlier - 1;
  if (wanted < 1) return [];

  // The event itself is always the first occurrence, even on a day that the rule doesn't name.
  const starts = startsBy(rule, times, wanted + 1)
    .filter((start) => secondsOf(start) > times.start_datetime)
    .filter((start) => rule.count || !rule.until || start.toPlainDate().toString() <= rule.until)
    .slice(0, wanted);

  return starts.map(mover(times));
}

export interface SeriesChange {
  before: EventTimes;
  after: EventTimes;
}

export const hasNewEnd = ({ before, after }: SeriesChange) =>
  !isDeepStrictEqual(endOf(before), endOf(after));

const patternOf = (times: EventTimes) => repeats(times) && rruleOf(Object(times.recurring));

/** Whether an edited event still starts at the same time, and its rule names the same days. */
export function keepsPlaces({ before, after }: SeriesChange): boolean {
  const placeOf = (times: EventTimes) => {
    const { start_datetime: start, allDayChecked } = times;
    return [allDayChecked ? dayOf(start, times) : start, patternOf(times)];
  };
  return isDeepStrictEqual(placeOf(before), placeOf(after));
}

/**
 * Where an edited occurrence now stands in its series, for the later ones to go on from. Its place moves
 * as far as the event, but stays if the rule doesn't name that day, until the event passes the next one.
 */
export function placeAfter(place: Place, { before, after }: SeriesChange): EventTimes {
  if (!repeats(after)) return after;
  const rule: Rule = Object(after.recurring);
  const start = zoned(after.start_datetime, after);
  const day = clockOf(place.slot, place).toPlainDate();
  const toPlaceFrom = (times: EventTimes) =>
    mover(after)(start.add(clockOf(times.start_datetime, times).toPlainDate().until(day)));

  // A new rule begins with the event.
  const moved = patternOf(before) === patternOf(after) ? toPlaceFrom(before) : after;
  const [named] = startsBy(rule, moved, 1);
  if (named && secondsOf(named) === moved.start_datetime) return moved;
  const kept = toPlaceFrom(after);
  const [next] = laterOccurrences({ ...kept, recurring: { ...rule, count: 2, until: null } });
  return next && next.start_datetime <= after.start_datetime ? after : kept;
}

/** An occurrence as it would be if it had not been moved on its own. */
export function atPlace(own: EventTimes, place: Place): EventTimes {
  const { creator_timezone } = place;
  return { ...mover(own)(zoned(place.slot, place)), creator_timezone };
}

/** Gives an occurrence what the series has changed, apart from its place. */
export function changer({ before, after }: SeriesChange) {
  const move = mover(after);
  const hasOldLength = String(lengthOf(before)) === String(lengthOf(after));
  const isChanged = (key: string) =>
    !isDeepStrictEqual(comparable(before, key), comparable(after, key));
  return (own: EventTimes): EventTimes => {
    const asSeries = move(zoned(own.start_datetime, own));
    const changes = Object.entries(asSeries).filter(([key]) => isChanged(key));
    const changed: EventTimes = { ...own, ...Object.fromEntries(changes) };
    const isLengthKept = hasOldLength && own.allDayChecked === changed.allDayChecked;
    const { start_datetime, creator_timezone, recurring } = own;
    const { end_datetime } = isLengthKept ? own : asSeries;
    return { ...changed, start_datetime, end_datetime, creator_timezone, recurring };
  };
}

/** Null and an empty list stand for nothing too, and a cut-off may be a time or seconds before the start. */
function comparable(times: EventTimes, key: string): unknown {
  const value = Reflect.get(times, key) || [];
  return value >= FIRST_ABSOLUTE_CUT_OFF ? times.start_datetime - value : value;
}

type Change = ReturnType<typeof changer>;

/**
 * A changed occurrence at its next place in the series. One that was edited on its own stays as far from
 * that as it was, on the clock, and keeps its length.
 */
export function movedTo(next: EventTimes, own: EventTimes, place: Place, change: Change) {
  const { allDayChecked, end_datetime, creator_timezone, recurring } = next;
  const moved = place.isSplit
    ? mover(own)(ownStart(next, own, place, change(own)))
    : { ...mover(own)(zoned(next.start_datetime, next)), allDayChecked, end_datetime };
  return change({ ...moved, creator_timezone, recurring });
}

/** As many days from its place as it was, and at its own hour unless the series gets another. */
function ownStart(
  next: EventTimes,
  own: EventTimes,
  place: Place,
  { allDayChecked }: Pick<EventTimes, 'allDayChecked'>,
) {
  const [from, to] = [clockOf(place.slot, place), clockOf(next.start_datetime, next)];
  // An all-day event begins at midnight where it was last edited.
  const start = clockOf(own.start_datetime, own.allDayChecked ? own : place);
  // The series may have come to the same day.
  const distance = to.toPlainDate().equals(start) ? { days: 0 } : from.toPlainDate().until(start);
  const hour = from.toPlainTime().equals(to) ? start : to;
  return to
    .add(distance)
    .withPlainTime(allDayChecked ? undefined : hour)
    .toZonedDateTime(zoned(next.start_datetime, next).timeZoneId);
}

function movedBy(times: EventTimes, seconds: number): EventTimes {
  const { start_datetime, end_datetime, lockout_datetime, attendanceLockout_datetime } = times;
  const moved = (cutOff?: number | null) =>
    cutOff && cutOff >= FIRST_ABSOLUTE_CUT_OFF ? cutOff + seconds : cutOff;
  return {
    ...times,
    start_datetime: start_datetime + seconds,
    end_datetime: end_datetime && end_datetime + seconds,
    lockout_datetime: moved(lockout_datetime),
    attendanceLockout_datetime: moved(attendanceLockout_datetime),
  };
}

/** The next occurrences of an event that has moved, if its rule moves along and doesn't change. */
export function movedAlong(before: EventTimes, after: EventTimes, length: number): EventTimes[] {
  const [old, next] = [before.recurring, after.recurring];
  if (!old || old === 'none' || !next || next === 'none') return [];
  const rule = rruleOf(old) === rruleOf(next) ? next : withoutOwnDay(old, before);
  return laterOccurrences({ ...after, recurring: { ...rule, count: length + 1, until: null } });
}

/** Leaves out the day that a rule has only from the event's start. */
function withoutOwnDay({ weekDays, day, month, ...rule }: Rule, times: EventTimes): Rule {
  const start = zoned(times.start_datetime, times);
  const isOwn =
    (!weekDays || weekDays === WEEK_DAYS[start.dayOfWeek - 1]) &&
    (!day || Number(day) === start.day) &&
    (!month || month === MONTHS[start.month - 1]);
  return isOwn ? rule : { ...rule, weekDays, day, month };
}

/** From Monday. */
const WEEK_DAYS = ['MO', 'TU', 'WE', 'TH', 'FR', 'SA', 'SU'];
const MONTHS =
  'January February March April May June July August September October November December'.split(
    ' ',
  );

function rruleOf({ repeat = '', interval = 1, weekDays, day, month }: Rule) {
  if (!Object.hasOwn(DEFAULT_COUNTS, repeat)) throw new Error(`Unknown unit "${repeat}"`);
  return [
    `FREQ=${repeat.toUpperCase()}`,
    `INTERVAL=${Number(interval)}`,
    // Clients place an event within a week that runs from Sunday to Saturday.
    'WKST=SU',
    weekDays && `BYDAY=${weekDays.match(/MO|TU|WE|TH|FR|SA|SU/g)?.join(',')}`,
    day && `BYMONTHDAY=${Number(day)}`,
    month && `BYMONTH=${MONTHS.indexOf(month) + 1}`,
  ]
    .filter(Boolean)
    .join(';');
}
