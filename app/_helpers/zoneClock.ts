import { dayjs } from 'app/_helpers/dayjs';
import type { Dayjs } from 'dayjs';

export function isKnownZone(timeZone: string) {
  try {
    return Boolean(new Intl.DateTimeFormat('en', { timeZone }));
  } catch {
    return false;
  }
}

/**
 * What the clocks of a zone show at a Unix time, as if it were UTC. There all days have 24 hours, so
 * that a week later is at the same hour. Its own `unix()` is another time: use `timeAt`.
 */
export function clockAt(time: number, timeZone: string): Dayjs {
  const moment = dayjs.unix(time);
  return moment.utc().add(moment.tz(timeZone).utcOffset(), 'minute');
}

/** The Unix time at which the clocks of a zone show that. */
export const timeAt = (clock: Dayjs, timeZone: string) =>
  dayjs.tz(clock.format('YYYY-MM-DDTHH:mm:ss'), timeZone).unix();
