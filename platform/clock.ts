const MS = 1000;

/** Durations, in seconds. */
export const MINUTE = 60;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** All times of the protocol are whole seconds since 1970. */
export const secondsNow = () => Math.floor(Date.now() / MS);
