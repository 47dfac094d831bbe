import type { Store } from '../store';

/** Whether the member is `headId` or reports to them, directly or not. */
export function isUnder(store: Store, memberId: number | undefined, headId: number): boolean {
  if (memberId === undefined) return false;
  return memberId === headId || isUnder(store, store.reportsTo.get(memberId), headId);
}
