import { dayjs } from 'app/_helpers/dayjs';
import { isKnownZone } from 'app/_helpers/zoneClock';
import type { RecurringRule } from './Repeat/RecurringRule';

/** When an event takes place, and until when its readers may answer. Times are Unix seconds. */
export interface EventDatetimeValue {
  /** If set, start and end are at midnight and no times are shown. */
  allDayChecked?: boolean;
  start_datetime: number;
  end_datetime?: number | null;
  /** Where the event was last edited, such as "Europe/Berlin". A timed series keeps its first one. */
  creator_timezone?: string;
  /** Minutes before the start; -1 is a row without a choice. Older events store strings. */
  reminders?: (number | string | null)[] | null;
  recurring?: 'none' | RecurringRule | null;
  /** Attendees can't withdraw after `lockout_datetime`. */
  lockout?: boolean | null;
  lockout_datetime?: number | null;
  /** Nobody can answer after `attendanceLockout_datetime`. */
  attendanceLockout?: boolean | null;
  attendanceLockout_datetime?: number | null;
}

export const repeats = ({ recurring }: Pick<EventDatetimeValue, 'recurring'>) =>
  Boolean(recurring) && recurring !== 'none';

/** The zone in which a series has its days and hours. Servers take a missing one for UTC. */
export const zoneOf = ({ creator_timezone: zone }: Pick<EventDatetimeValue, 'creator_timezone'>) =>
  zone && isKnownZone(zone) ? zone : 'UTC';

/** Returns null if the value has no valid start time. */
export function asEventDatetime(value: unknown): EventDatetimeValue | null {
  const start = typeof value === 'object' && value && Reflect.get(value, 'start_datetime');
  const isEvent = typeof start === 'number' && dayjs.unix(start).isValid();
  return isEvent ? (value as EventDatetimeValue) : null;
}
