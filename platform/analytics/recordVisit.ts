import { secondsNow } from '../clock';
import type { Store } from '../store';
import type { Member } from '../store/members';
import type { Device, Visit } from '../store/visits';

/** Clients refetch what is open, so repeats within this many seconds are one visit. */
const VISIT_LENGTH = 30 * 60;

export interface Visitor {
  store: Store;
  member: Member;
  userAgent?: string;
}

function deviceOf(userAgent = ''): Device {
  if (/iPad|Tablet|Android(?!.*Mobile)/.test(userAgent)) return 'tablet';
  return /iPhone|Mobile/.test(userAgent) ? 'phone' : 'desktop';
}

/** Every request comes from 127.0.0.1, so the profile's location stands in for an IP lookup. */
export const workplaceOf = ({ workplaces }: Store, { customFormFields }: Member) =>
  workplaces.get(String(customFormFields.location?.value));

export function recordVisit(visitor: Visitor, kind: Visit['kind'], targetId = 0): void {
  const { store, member, userAgent } = visitor;
  const at = secondsNow();
  const device = deviceOf(userAgent);
  const recent = store.visits.slice(
    store.visits.findLastIndex((visit) => visit.at <= at - VISIT_LENGTH) + 1,
  );
  const isRepeat = recent.some(
    (visit) =>
      visit.memberId === member.id &&
      visit.kind === kind &&
      visit.targetId === targetId &&
      visit.device === device,
  );
  if (isRepeat) return;
  const place = workplaceOf(store, member);
  store.visits.push({ kind, targetId, memberId: member.id, at, device, place });
}
