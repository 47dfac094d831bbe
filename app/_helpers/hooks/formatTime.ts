import { dayjs } from 'app/_helpers/dayjs';
import { formatAge, formatDate } from 'app/_helpers/localDate';
import { clockAt, isKnownZone } from 'app/_helpers/zoneClock';
import type { Dayjs } from 'dayjs';

const DATE_AND_TIME = 'D MMMM, YYYY h:mm A';
const ZONE_TOKEN = /\[[^\]]*\]|z/g;

/** A locale only has abbreviations for its own region's zones ("GMT+1" otherwise): try several. */
const REGIONS = ['en-US', 'en-GB', 'en-CA', 'en-AU', 'en-IN', 'en-ZA', 'ja-JP'];

function zoneAbbreviation(date: Date, timeZone: string) {
  const names = REGIONS.map((region) => {
    const parts = new Intl.DateTimeFormat(region, { timeZone, timeZoneName: 'short' });
    return parts.formatToParts(date).find(({ type }) => type === 'timeZoneName')?.value ?? '';
  });
  return names.find((name) => !/\d/.test(name)) ?? names[0];
}

/** What the clocks of the given zone show at a Unix time, or else the device's. */
function timeIn(timestamp: number, timeZone = '') {
  const time = dayjs.unix(timestamp);
  // A time too large for a date would throw, and take the whole list down.
  return time.isValid() && timeZone && isKnownZone(timeZone) ? clockAt(timestamp, timeZone) : time;
}

/**
 * Formats a Unix time in the given zone, or else the device's. The token "z" becomes the zone's
 * abbreviation, or an empty string if no zone is given.
 */
export function formatTimestamp(
  timestamp: number | null | undefined,
  format = DATE_AND_TIME,
  timeZone = '',
) {
  const time = timeIn(timestamp ?? 0, timeZone);
  if (!timestamp || !time.isValid()) return '';
  const pattern = format.replace(ZONE_TOKEN, (part) => {
    if (part !== 'z') return part;
    const date = dayjs.unix(timestamp).toDate();
    return isKnownZone(timeZone) ? `[${zoneAbbreviation(date, timeZone)}]` : '';
  });
  return formatDate(time, pattern);
}

/** The device's time zone abbreviation on that date, such as CET or CEST. */
export const deviceZoneAt = (date: Dayjs) => formatTimestamp(date.unix(), 'z', dayjs.tz.guess());

interface EventTime {
  allDayChecked?: boolean;
  creator_timezone?: string;
}

/**
 * An event's start or end as a local date. An all-day event is stored as midnight in its creator's
 * zone, and falls on that calendar day for everyone.
 */
export const localEventTime = (
  timestamp: number,
  { allDayChecked, creator_timezone }: EventTime,
) =>
  allDayChecked && creator_timezone
    ? dayjs(timeIn(timestamp, creator_timezone).format('YYYY-MM-DD'))
    : dayjs.unix(timestamp);

const MONTH = 30;
const YEAR = 365;

/** "3 days ago" for the first month, then month and day, and after a year the full date. */
export function formatRelativeTime(timestamp: number) {
  const time = dayjs.unix(timestamp);
  const days = dayjs().diff(time, 'day');
  if (days < MONTH) return formatAge(time);
  return formatDate(time, days < YEAR ? 'MMMM D' : 'MMMM D, YYYY');
}
