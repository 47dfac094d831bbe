const MS = 1000;

/** Durations, in seconds. */
export const MINUTE = 60;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** All times of the protocol are whole seconds since 1970. */
export const secondsNow = () => Math.floor(Date.now() / MS);

/** The time some days from today, at a local hour. */
export function dayAt(days: number, hour: number): number {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return date.setHours(hour, 0, 0, 0) / MS;
}

/**
 * The day, as "2030-12-31", that a date without a time stands for. Clients store noon of the day that
 * was chosen, in their own zone; 110 minutes later that is the same day in UTC, from UTC-10 to UTC+13:45.
 */
export function storedDay(noon: unknown): string {
  const date = new Date((Number(noon) + 110 * MINUTE) * MS);
  return noon && !Number.isNaN(date.getTime()) ? date.toISOString().slice(0, 10) : '';
}
