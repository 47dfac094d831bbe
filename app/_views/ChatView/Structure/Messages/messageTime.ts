import { dayjs } from 'app/_helpers/dayjs';
import { formatDate, isEnglish, pageLanguage } from 'app/_helpers/localDate';

/** Chat times are local. Arguments are Unix seconds. */

const DAY_MS = 86_400_000;
const WEEKDAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Counts calendar days, so that a clock change doesn't shift the result. */
const dayNumber = (date: Date) =>
  Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / DAY_MS;

function clock(date: Date, separator: string) {
  const hours = date.getHours();
  return `${hours % 12 || 12}:${twoDigits(date.getMinutes())}${separator}${hours < 12 ? 'AM' : 'PM'}`;
}

/** "9:05AM", or "09:05" in another language. */
export const clockTime = (timestamp: number) =>
  isEnglish()
    ? clock(new Date(timestamp * 1000), '')
    : formatDate(dayjs.unix(timestamp), 'hh:mm A');

/** "gestern, 09:05" or "Montag, 09:05", each as its language has it. */
function foreignTime(date: Date, days: number) {
  const time = dayjs(date);
  if (Math.abs(days) > 1) return formatDate(time, 'dddd hh:mm A');
  const day = new Intl.RelativeTimeFormat(pageLanguage(), { numeric: 'auto' }).format(days, 'day');
  return `${day}, ${formatDate(time, 'hh:mm A')}`;
}

/** "Yesterday at 9:05 AM" within a week of today, otherwise "03/14/2026". */
export function calendarTime(timestamp: number, now = new Date()) {
  const date = new Date(timestamp * 1000);
  const days = dayNumber(date) - dayNumber(now);
  if (Math.abs(days) > 6) {
    if (!isEnglish()) return formatDate(dayjs(date), 'MM/DD/YYYY');
    return `${twoDigits(date.getMonth() + 1)}/${twoDigits(date.getDate())}/${date.getFullYear()}`;
  }
  if (!isEnglish()) return foreignTime(date, days);
  const weekday = `${days < 0 ? 'Last ' : ''}${WEEKDAYS[date.getDay()]}`;
  return `${['Yesterday', 'Today', 'Tomorrow'][days + 1] ?? weekday} at ${clock(date, ' ')}`;
}
