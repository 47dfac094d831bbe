import { dayjs } from 'app/_helpers/dayjs';
import { formatDate } from 'app/_helpers/localDate';
import type { Dayjs } from 'dayjs';

const NOON = 12;
const MINUTES_TO_ITS_DAY = 110;

/**
 * A date without a time is stored as noon of its author's day, and is that day for every reader, here as
 * local midnight. Noon from Hawaii (UTC-10) to the Chatham Islands in summer (UTC+13:45) is on its own
 * day in UTC 110 minutes later. Further out (American Samoa, Kiritimati) it can't be told from noon of a
 * neighbouring day on the other side of the date line, and is read as that.
 */
export const storedDay = (noon: unknown): Dayjs =>
  dayjs(dayjs.unix(Number(noon)).utc().add(MINUTES_TO_ITS_DAY, 'minute').format('YYYY-MM-DD'));

/** What to store for a day that was chosen here. */
export const noonOf = (day: Date) => dayjs(day).hour(NOON).startOf('hour').unix();

/** Empty for a missing or impossible date. */
export function formatStoredDay(noon: unknown, pattern = 'MM/DD/YYYY') {
  const day = storedDay(noon);
  return noon && day.isValid() ? formatDate(day, pattern) : '';
}
