import { dayjs } from 'app/_helpers/dayjs';
import { localEventTime } from 'app/_helpers/hooks/formatTime';
import type { EventDatetimeValue } from './EventDatetimeValue';
import { getLockoutDatetime } from './getLockoutDatetime';
import type { RecurringRule } from './Repeat/RecurringRule';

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
export function getInitialState({ savedValue }: { savedValue?: EventDatetimeValue | null }) {
  const event = savedValue ?? newEvent();
  // The zone is replaced below, so an all-day event's days move to this zone's midnight.
  const local = (time: number) => localEventTime(time, event).unix();
  return repairLockouts({
    ...event,
    start_datetime: local(event.start_datetime),
    ...(event.end_datetime ? { end_datetime: local(event.end_datetime) } : {}),
    creator_timezone: dayjs.tz.guess(),
    reminders: (event.reminders ?? []).map((entry) => Number.parseInt(String(entry), 10)),
    recurring: event.recurring || 'none',
    lockout: event.lockout ?? null,
    lockout_datetime: event.lockout_datetime ?? null,
    attendanceLockout: event.attendanceLockout ?? null,
    attendanceLockout_datetime: event.attendanceLockout_datetime ?? null,
  });
}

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
    lockout_datetime: start - DAY,
    attendanceLockout: false,
    attendanceLockout_datetime: start - DAY,
  };
}

/** Replaces a cut-off at or before 1970 with the day before the event. */
export function repairLockouts(event: EditedEvent): EditedEvent {
  const startUnixTimestamp = event.start_datetime;
  const repaired = (unixDiffOrTimestamp: number | null) =>
    Number(getLockoutDatetime({ startUnixTimestamp, unixDiffOrTimestamp })) <= 0
      ? startUnixTimestamp - DAY
      : unixDiffOrTimestamp;
  return {
    ...event,
    lockout_datetime: repaired(event.lockout_datetime),
    attendanceLockout_datetime: repaired(event.attendanceLockout_datetime),
  };
}

const midnight = (time: number) => dayjs.unix(time).startOf('day').unix();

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
  if (midnight(time) === datetime) return time;
  // Set the clock time: on a daylight-saving day, 10:00 is not ten hours after midnight.
  const earlier = dayjs.unix(time);
  return dayjs.unix(datetime).hour(earlier.hour()).minute(earlier.minute()).unix();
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

/** A start after the end takes the end along. */
export function setStart(event: EditedEvent, time: number): EditedEvent {
  const start_datetime = event.allDayChecked ? midnight(time) : time;
  return {
    ...event,
    start_datetime,
    end_datetime: Math.max(start_datetime, event.end_datetime ?? 0),
  };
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
