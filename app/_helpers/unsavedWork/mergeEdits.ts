import { isRecord } from 'lib/isRecord';
import { isEqual } from '../isEqual';
import { mergeOrder } from './mergeOrder';

/** What identifies a list's items, or nothing if two are alike or one has no identity. */
function keysOf(items: readonly unknown[]): unknown[] | undefined {
  const keys = items.map((item) => {
    if (!isRecord(item)) return item;
    const id = item.id ?? item.itemId ?? item.value ?? item.key;
    // A member and a group may share an id.
    return id === undefined || item.type === undefined ? id : `${item.type} ${id}`;
  });
  const isKeyed = keys.every((key) => typeof key === 'string' || typeof key === 'number');
  return isKeyed && new Set(keys).size === keys.length ? keys : undefined;
}

function itemsByKey(items: readonly unknown[]) {
  const keys = keysOf(items);
  return keys && new Map(keys.map((key, index) => [key, items[index]]));
}

/** Servers trim texts, and store an empty value in more than one form. */
function meaningOf(value: unknown) {
  const plain = typeof value === 'string' ? value.trim() : value;
  return plain === '' || (Array.isArray(plain) && plain.length === 0) ? null : (plain ?? null);
}

export const meansSame = (a: unknown, b: unknown) => isEqual(meaningOf(a), meaningOf(b));

/**
 * Items that were added, removed or moved on either side are added, removed or moved, but an edited
 * one stays.
 */
function mergeLists(base: unknown[], edited: unknown[], stored: unknown[]): unknown[] {
  const [before, mine, theirs] = [base, edited, stored].map(keysOf);
  if (!before || !mine || !theirs) return edited;
  const kept = new Map<unknown, unknown>();
  for (const [index, item] of edited.entries()) {
    const key = mine[index];
    const [old, now] = [before.indexOf(key), theirs.indexOf(key)];
    if (old < 0) kept.set(key, item);
    else if (now >= 0) kept.set(key, mergeEdits(base[old], item, stored[now]));
    else if (!isEqual(item, base[old])) kept.set(key, item);
  }
  const isLeft = (key: unknown) => kept.has(key) || !before.includes(key);
  return mergeOrder(before, [...kept.keys()], theirs.filter(isLeft)).map((key) =>
    kept.has(key) ? kept.get(key) : stored[theirs.indexOf(key)],
  );
}

/**
 * Merges what a member edited with what the server has now. `base` is the stored value that the
 * edits were made on. Records merge field by field and lists item by item; where both sides changed
 * the same value, the edit wins.
 */
export function mergeEdits<Value>(base: Value, edited: Value, stored: Value): Value;
export function mergeEdits(base: unknown, edited: unknown, stored: unknown): unknown {
  if (isEqual(edited, base)) return stored;
  if (isEqual(stored, base)) return edited;
  if (meansSame(edited, base)) return stored;
  if (Array.isArray(edited) && Array.isArray(stored)) {
    return mergeLists(Array.isArray(base) ? base : [], edited, stored);
  }
  if (!isRecord(edited) || !isRecord(stored) || !isRecord(base)) return edited;
  const keys = [...Object.keys(stored), ...Object.keys(edited)];
  return Object.fromEntries(
    keys
      // A key that one side has removed is gone, unless the other has changed its value.
      .filter((key) => {
        const isRemoved = key in base && !(key in edited && key in stored);
        return !isRemoved || !isEqual((key in edited ? edited : stored)[key], base[key]);
      })
      .map((key) => {
        if (!(key in edited)) return [key, stored[key]];
        if (!(key in stored)) return [key, edited[key]];
        return [key, mergeEdits(base[key], edited[key], stored[key])];
      }),
  );
}

/** Whether a colleague has changed a value that is being edited, to something else. */
export function hasConflict(base: unknown, edited: unknown, stored: unknown): boolean {
  if (meansSame(edited, base) || meansSame(stored, base) || meansSame(edited, stored)) return false;
  if (isRecord(base) && isRecord(edited) && isRecord(stored)) {
    return Object.keys(edited).some((key) => hasConflict(base[key], edited[key], stored[key]));
  }
  const [before, mine, theirs] = [base, edited, stored].map((value) =>
    Array.isArray(value) ? itemsByKey(value) : undefined,
  );
  if (!before || !mine || !theirs) return true;
  return [...new Set([...before.keys(), ...mine.keys()])].some((key) => {
    const old = before.get(key);
    if (mine.has(key) && theirs.has(key)) return hasConflict(old, mine.get(key), theirs.get(key));
    // One side may have changed what the other has removed.
    const left = mine.get(key) ?? theirs.get(key);
    return before.has(key) && left !== undefined && !meansSame(left, old);
  });
}

/** Whether both sides have changed any of these keys of a record, and not to the same. */
export function haveBothChanged(
  keys: readonly string[] = [],
  ...[base, edited, stored]: [unknown, unknown, unknown]
) {
  const differ = (one: unknown, other: unknown) =>
    keys.some((key) => !meansSame(Object(one)[key], Object(other)[key]));
  return differ(base, edited) && differ(base, stored) && differ(edited, stored);
}

/** The fields in which the edited record differs from the stored one. */
export function changedFields<Record extends object>(
  edited: Record,
  stored: Record,
): Partial<Record> {
  const changes: Partial<Record> = {};
  for (const key in edited) if (!isEqual(edited[key], stored[key])) changes[key] = edited[key];
  return changes;
}

/** What has to be kept of an edited record: the fields that were changed, before and after. */
export const onlyChanges = <Record extends object>(base: Record, edited: Record) => ({
  base: changedFields(base, edited),
  edited: changedFields(edited, base),
});
