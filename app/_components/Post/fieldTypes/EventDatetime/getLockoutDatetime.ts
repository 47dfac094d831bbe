export const MS = 1000;
/** Values with more digits are Unix timestamps; the others are seconds before the start. */
const MAX_RELATIVE_LENGTH = 9;

/** Whether a stored cut-off is read as seconds before the start. */
export const isRelative = (stored: number | string | null) =>
  String(stored ?? '').length <= MAX_RELATIVE_LENGTH;

interface Lockout {
  startUnixTimestamp: number;
  unixDiffOrTimestamp: number | string | null | undefined;
}

/** The moment of a lockout in milliseconds; null when none was ever set. */
export function getLockoutDatetime({ startUnixTimestamp, unixDiffOrTimestamp: stored }: Lockout) {
  if (stored === undefined) return null;
  return (isRelative(stored) ? startUnixTimestamp - Number(stored) : Number(stored)) * MS;
}
