const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** Formats a duration as days, hours and minutes: "1d, 0h, 5m". */
export function formatDuration(seconds: number | string) {
  const total = Number.parseInt(String(seconds), 10) || 0;
  const days = Math.floor(total / DAY);
  const hours = Math.floor((total % DAY) / HOUR);
  const minutes = Math.floor((total % HOUR) / MINUTE);
  return `${days > 0 ? `${days}d, ` : ''}${hours}h, ${minutes}m`;
}
