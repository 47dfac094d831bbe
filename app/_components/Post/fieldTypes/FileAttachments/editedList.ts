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

/** Adopts the owner's list. Undo bars stay in place as long as it holds the same files. */
export function adopt(own: EditedFile[], given: EditedFile[]) {
  if (fileIds(withoutDeleted(own)) !== fileIds(given)) return given;
  const list = [...given];
  own.forEach((entry, index) => {
    if (entry.deleted) list.splice(index, 0, entry);
  });
  return list;
}
