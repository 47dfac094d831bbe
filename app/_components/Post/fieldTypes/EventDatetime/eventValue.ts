import { dayjs } from 'app/_helpers/dayjs';
import { localEventTime } from 'app/_helpers/hooks/formatTime';
import { clockAt, timeAt } from 'app/_helpers/zoneClock';
import type { Dayjs } from 'dayjs';
import { type EventDatetimeValue, repeats, zoneOf } from './EventDatetimeValue';
import { getLockoutDatetime, isRelative, MS } from './getLockoutDatetime';
import type { RecurringRule } from './Repeat/RecurringRule';
import { endChoiceOf, endOf } from './Repeat/RepeatEnds/repeatEnd';
import { findPreset } from './Repeat/repeatOptions';

const DAY = 86_400;
const QUARTER_HOUR = 15;

export interface Lockouts {
  lockout: boolean | null;
  lockout_datetime: number | null;
  attendanceLockout: boolean | null;
  attendanceLockout_datetime: number | null;
}

/** An event in the editor, with the gaps of an older saved value filled. */
export interface EditedEvent extends Omit<EventDatetimeValue, keyof Lockouts>, Lockouts {
  creator_timezone: string;
  reminders: (number | null)[];
  recurring: RecurringRule | 'none';
}

/** The editor's starting value: the saved event, or a new one at the next quarter of an hour. */
export function getInitialState({
  savedValue,
}: {
  savedValue?: EventDatetimeValue | null;
}): EditedEvent {
  const event = savedValue ?? newEvent();
  // The rule of a timed series names days in the zone that it was made in. Any other event takes this
  // device's zone, and an all-day event's days move to its midnight.
  const zone = repeats(event) && !event.allDayChecked ? zoneOf(event) : dayjs.tz.guess();
  const local = (time: number) => localEventTime(time, event).unix();
  return {
    ...event,
    start_datetime: local(event.start_datetime),
    ...(event.end_datetime ? { end_datetime: local(event.end_datetime) } : {}),
    creator_timezone: zone,
    reminders: (event.reminders ?? []).map((entry) => Number.parseInt(String(entry), 10)),
    recurring: withShownEnd(event.recurring || 'none', clockAt(local(event.start_datetime), zone)),
    lockout: event.lockout ?? null,
    lockout_datetime: relativeCutOff(event.lockout_datetime, event.start_datetime),
    attendanceLockout: event.attendanceLockout ?? null,
    attendanceLockout_datetime: relativeCutOff(
      event.attendanceLockout_datetime,
      event.start_datetime,
    ),
  };
}

/** A series saved without an end has the one that the editor shows. Opening it is no change. */
const withShownEnd = (rule: RecurringRule | 'none', start: Dayjs) =>
  rule !== 'none' && findPreset(rule, start)
    ? { ...rule, ...endOf(endChoiceOf(rule, start)) }
    : rule;

function newEvent(): EventDatetimeValue {
  const now = dayjs();
  const minute = now.minute();
  const roundedUp = Math.ceil(minute / QUARTER_HOUR) * QUARTER_HOUR;
  const start = now.add(roundedUp - minute, 'minute').unix() - now.second();
  return {
    allDayChecked: false,
    start_datetime: start,
    end_datetime: null,
    reminders: [-1],
    lockout: false,
    lockout_datetime: DAY,
    attendanceLockout: false,
    attendanceLockout_datetime: DAY,
  };
}

/**
 * Makes a cut-off relative to the event's start, so that it moves with it: older events store the
 * default as a timestamp. One that can't be right becomes the day before the event.
 */
function relativeCutOff(stored: number | null | undefined, start: number) {
  if (stored === null || stored === undefined) return null;
  const moment = getLockoutDatetime({ startUnixTimestamp: start, unixDiffOrTimestamp: stored });
  const ahead = start - Number(moment) / MS;
  return Number(moment) > 0 && isRelative(ahead) ? ahead : DAY;
}

const midnight = (time: number, zone: string) => timeAt(clockAt(time, zone).startOf('day'), zone);

/** The clock time of one moment on the day of another. */
function atTimeOf(time: number, day: number, zone: string) {
  const [clock, start] = [clockAt(time, zone), clockAt(day, zone).startOf('day')];
  if (clock.isSame(start, 'day')) return time;
  return timeAt(start.hour(clock.hour()).minute(clock.minute()), zone);
}

interface AllDaySwitch {
  allDayChecked: boolean;
  datetime: number;
  /** The value from before all-day was switched on. */
  time?: number | null;
  zone: string;
}

/** Moves a start or end to midnight, or back to its earlier time of day. */
function getDatetime({ allDayChecked, datetime, time, zone }: AllDaySwitch) {
  if (allDayChecked) return midnight(datetime, zone);
  if (!time) return datetime;
  return atTimeOf(time, datetime, zone);
}

/** `timed` is the event as it was before all-day was switched on, if that happened in this editor. */
export function switchAllDay(event: EditedEvent, allDayChecked: boolean, timed?: EditedEvent) {
  const { start_datetime: start, end_datetime: end, creator_timezone: zone } = event;
  const start_datetime = getDatetime({
    allDayChecked,
    datetime: start,
    time: timed?.start_datetime,
    zone,
  });
  // Undefined rather than null, which makes validation ask for the end.
  const end_datetime = end
    ? Math.max(
        start_datetime,
        getDatetime({ allDayChecked, datetime: end, time: timed?.end_datetime, zone }),
      )
    : undefined;
  return { ...event, allDayChecked, start_datetime, end_datetime };
}

/**
 * An event within one day moves to another day with both its times. Otherwise the end stays, unless
 * the start has passed it.
 */
export function setStart(event: EditedEvent, time: number): EditedEvent {
  const { creator_timezone: zone } = event;
  const start_datetime = event.allDayChecked ? midnight(time, zone) : time;
  const end = event.end_datetime ?? 0;
  const isWithinDay = midnight(event.start_datetime, zone) === midnight(end, zone);
  const end_datetime = isWithinDay ? atTimeOf(end, start_datetime, zone) : end;
  return { ...event, start_datetime, end_datetime: Math.max(start_datetime, end_datetime) };
}

export const setEnd = (event: EditedEvent, time: number): EditedEvent => ({
  ...event,
  end_datetime: event.allDayChecked ? midnight(time, event.creator_timezone) : time,
});

/** Moves the whole event by so much on the clock, as a repeat rule may require. */
export function moveEvent(event: EditedEvent, seconds: number): EditedEvent {
  const { start_datetime: start, end_datetime: end, creator_timezone: zone } = event;
  const move = (time: number) => timeAt(clockAt(time, zone).add(seconds, 'second'), zone);
  return { ...event, start_datetime: move(start), end_datetime: end && move(end) };
}
