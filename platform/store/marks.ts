import { secondsNow } from '../clock';

/** Which member has marked which record, and when: likes, bookmarks, views and the like. */
export class Marks {
  private readonly records = new Map<number, Map<number, number>>();

  /** Marks the record for the member; a later mark replaces the earlier one. */
  set(recordId: number, memberId: number, at = secondsNow()): void {
    const marks = this.records.get(recordId) ?? new Map<number, number>();
    marks.delete(memberId);
    this.records.set(recordId, marks.set(memberId, at));
  }

  clear(recordId: number, memberId: number): void {
    this.records.get(recordId)?.delete(memberId);
  }

  has(recordId: number, memberId: number): boolean {
    return this.records.get(recordId)?.has(memberId) ?? false;
  }

  /** The time of the member's mark. */
  at(recordId: number, memberId: number): number | undefined {
    return this.records.get(recordId)?.get(memberId);
  }

  count(recordId: number): number {
    return this.records.get(recordId)?.size ?? 0;
  }

  /** Members with the time of their mark, the latest mark first. */
  of(recordId: number): [memberId: number, at: number][] {
    return [...(this.records.get(recordId) ?? [])].reverse();
  }
}
