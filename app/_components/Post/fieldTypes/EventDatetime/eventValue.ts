import { dayjs } from 'app/_helpers/dayjs';
import { localEventTime } from 'app/_helpers/hooks/formatTime';
import type { Dayjs } from 'dayjs';
import type { EventDatetimeValue } from './EventDatetimeValue';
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
  // The zone is replaced below, so an all-day event's days move to this zone's midnight.
  const local = (time: number) => localEventTime(time, event).unix();
  return {
    ...event,
    start_datetime: local(event.start_datetime),
    ...(event.end_datetime ? { end_datetime: local(event.end_datetime) } : {}),
    creator_timezone: dayjs.tz.guess(),
    reminders: (event.reminders ?? []).map((entry) => Number.parseInt(String(entry), 10)),
    recurring: withShownEnd(event.recurring || 'none', dayjs.unix(local(event.start_datetime))),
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

const midnight = (time: number) => dayjs.unix(time).startOf('day').unix();

/** The clock time of one moment on the day of another. */
function atTimeOf(time: number, day: number) {
  if (midnight(time) === midnight(day)) return time;
  // Set the clock time: on a daylight-saving day, 10:00 is not ten hours after midnight.
  const clock = dayjs.unix(time);
  return dayjs.unix(midnight(day)).hour(clock.hour()).minute(clock.minute()).unix();
}

interface AllDaySwitch {
  allDayChecked: boolean;
  datetime: number;
  /** The value from before all-day was switched on. */
  time?: number | null;
}

/** Moves a start or end to midnight, or back to its earlier time of day. */
function getDatetime({ allDayChecked, datetime, time }: AllDaySwitch) {
  if (allDayChecked) return midnight(datetime);
  if (!time) return datetime;
  return atTimeOf(time, datetime);
}

/** `timed` is the event as it was before all-day was switched on, if that happened in this editor. */
export function switchAllDay(event: EditedEvent, allDayChecked: boolean, timed?: EditedEvent) {
  const { start_datetime: start, end_datetime: end } = event;
  const start_datetime = getDatetime({
    allDayChecked,
    datetime: start,
    time: timed?.start_datetime,
  });
  // Undefined rather than null, which makes validation ask for the end.
  const end_datetime = end
    ? Math.max(
        start_datetime,
        getDatetime({ allDayChecked, datetime: end, time: timed?.end_datetime }),
      )
    : undefined;
  return { ...event, allDayChecked, start_datetime, end_datetime };
}

/**
 * An event within one day moves to another day with both its times. Otherwise the end stays, unless
 * the start has passed it.
 */
export function setStart(event: EditedEvent, time: number): EditedEvent {
  const start_datetime = event.allDayChecked ? midnight(time) : time;
  const end = event.end_datetime ?? 0;
  const isWithinDay = midnight(event.start_datetime) === midnight(end);
  const end_datetime = isWithinDay ? atTimeOf(end, start_datetime) : end;
  return { ...event, start_datetime, end_datetime: Math.max(start_datetime, end_datetime) };
}

export const setEnd = (event: EditedEvent, time: number): EditedEvent => ({
  ...event,
  end_datetime: event.allDayChecked ? midnight(time) : time,
});

/** Moves the whole event, as a repeat rule may require. */
export function moveEvent(event: EditedEvent, seconds: number): EditedEvent {
  // All-day events move by calendar days, to stay at midnight across a clock change.
  const move = (time: number) =>
    event.allDayChecked
      ? dayjs
          .unix(time)
          .add(Math.round(seconds / DAY), 'day')
          .unix()
      : time + seconds;
  const { start_datetime: start, end_datetime: end } = event;
  return { ...event, start_datetime: move(start), end_datetime: end && move(end) };
}
