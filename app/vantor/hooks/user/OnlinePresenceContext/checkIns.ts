/** A sign that a member is there; other types than "checkIn" say that the member has left. */
export interface CheckIn {
  userId: number;
  type: string;
  /** Unix seconds. */
  timestamp: number;
}

const REMOVAL_DELAY = 65;

/** The last check-in of each member who is there, after one more sign of somebody. */
export function afterSign(checkIns: readonly CheckIn[], sign: CheckIn) {
  const others = checkIns.filter(({ userId }) => userId !== sign.userId);
  return sign.type === 'checkIn' ? [...others, sign] : others;
}

/** Without the members who have not checked in for a while; `now` in Unix seconds. */
export const withoutStale = (checkIns: readonly CheckIn[], now: number) =>
  checkIns.filter(({ timestamp }) => now - REMOVAL_DELAY <= timestamp);
