import { isEnglish, pageLanguage } from 'app/_helpers/localDate';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const inUnit = (amount: number, unit: 'day' | 'hour' | 'minute') =>
  new Intl.NumberFormat(pageLanguage(), { style: 'unit', unit }).format(amount);

/** Formats a duration as days, hours and minutes: "1d, 0h, 5m", or "0 Std., 5 Min." in German. */
export function formatDuration(seconds: number | string) {
  const total = Number.parseInt(String(seconds), 10) || 0;
  const days = Math.floor(total / DAY);
  const hours = Math.floor((total % DAY) / HOUR);
  const minutes = Math.floor((total % HOUR) / MINUTE);
  if (!isEnglish()) {
    const parts = [inUnit(hours, 'hour'), inUnit(minutes, 'minute')];
    return (days > 0 ? [inUnit(days, 'day'), ...parts] : parts).join(', ');
  }
  return `${days > 0 ? `${days}d, ` : ''}${hours}h, ${minutes}m`;
}
