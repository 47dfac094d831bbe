import { dayjs } from 'app/_helpers/dayjs';
import type { RecurringRule } from './Repeat/RecurringRule';

/** When an event takes place, and until when its readers may answer. Times are Unix seconds. */
export interface EventDatetimeValue {
  /** If set, start and end are at midnight and no times are shown. */
  allDayChecked?: boolean;
  start_datetime: number;
  end_datetime?: number | null;
  /** The time zone of the device that last edited the event, such as "Europe/Berlin". */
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

/** Returns null if the value has no valid start time. */
export function asEventDatetime(value: unknown): EventDatetimeValue | null {
  const start = typeof value === 'object' && value && Reflect.get(value, 'start_datetime');
  const isEvent = typeof start === 'number' && dayjs.unix(start).isValid();
  return isEvent ? (value as EventDatetimeValue) : null;
}
