import { isEqual } from 'app/_helpers/isEqual';
import type { EditedFile } from './FileItem';

/** What the list's owner is told: removed entries exist only for their undo bars. */
export const withoutDeleted = (list: EditedFile[]) => list.filter(({ deleted }) => !deleted);

export const updateEntry = (list: EditedFile[], id: number, updates: Partial<EditedFile>) =>
  list.map((entry) => (entry.id === id ? { ...entry, ...updates } : entry));

export function swapEntries(list: EditedFile[], one: EditedFile, other: EditedFile) {
  return list.with(list.indexOf(one), other).with(list.indexOf(other), one);
}

/** Applies a new order of the visible entries; hidden ones keep their places. */
export function reorder(list: EditedFile[], ids: unknown[]) {
  const sorted = ids.flatMap((id) => list.find((entry) => entry.id === id) ?? []);
  return list.map((entry) => (ids.includes(entry.id) ? (sorted.shift() ?? entry) : entry));
}

const fileIds = (list: EditedFile[]) => list.flatMap(({ id, inline }) => (inline ? [] : id)).join();

/**
 * Adopts the owner's list. Undo bars stay in place as long as it holds the same files, and entries
 * keep their identity while unchanged, so that typing in one card doesn't re-render the others.
 */
export function adopt(own: EditedFile[], given: EditedFile[]) {
  const known = new Map(own.map((entry) => [entry.id, entry]));
  const list = given.map((entry) => {
    const before = known.get(entry.id);
    return before && isEqual(before, entry) ? before : entry;
  });
  if (fileIds(withoutDeleted(own)) !== fileIds(given)) return list;
  own.forEach((entry, index) => {
    if (entry.deleted) list.splice(index, 0, entry);
  });
  return list;
}
