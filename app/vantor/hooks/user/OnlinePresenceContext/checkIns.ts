/** A presence event. Any type other than "checkIn" means that the member has left. */
export interface CheckIn {
  userId: number;
  type: string;
  /** Unix seconds. */
  timestamp: number;
}

const REMOVAL_DELAY = 65;

/** A member of the server's list of who is online. It has no check-in time that could go stale. */
export const listedAsOnline = ({ id }: { id: number }): CheckIn => ({
  userId: id,
  type: 'checkIn',
  timestamp: Number.POSITIVE_INFINITY,
});

/** Applies a presence event to the list of each online member's latest check-in. */
export function applyPresenceEvent(checkIns: readonly CheckIn[], event: CheckIn) {
  const others = checkIns.filter(({ userId }) => userId !== event.userId);
  return event.type === 'checkIn' ? [...others, event] : others;
}

/** Drops members who have not checked in recently. `now` is in Unix seconds. */
export const withoutStale = (checkIns: readonly CheckIn[], now: number) =>
  checkIns.filter(({ timestamp }) => now - REMOVAL_DELAY <= timestamp);
