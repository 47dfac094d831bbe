import { isRecord } from 'lib/isRecord';

/** Null stands for "none", except in place of a text, a list or an item: those are empty or missing instead. */
const isLike = (value: unknown, like: unknown) =>
  value === null
    ? typeof like !== 'string' && !Array.isArray(like)
    : typeof value === typeof like && Array.isArray(value) === Array.isArray(like);

function partsLike(value: unknown, like: unknown): unknown {
  // The example doesn't say what belongs here.
  if (like === undefined || like === null) return value;
  if (!isLike(value, like)) return undefined;
  if (Array.isArray(value) && Array.isArray(like)) {
    const isItem = (item: unknown) => item !== undefined && (item !== null || !like.length);
    return value.map((item) => partsLike(item, like[0])).filter(isItem);
  }
  if (!isRecord(value) || !isRecord(like)) return value;
  const parts = Object.entries(value).map(([key, part]) => [key, partsLike(part, like[key])]);
  return Object.fromEntries(parts.filter(([, part]) => part !== undefined));
}

/**
 * A stored value, without the parts that are of another type than in the example. The items of a
 * list are compared with the example's first one, if it has any. Without one of the records that
 * the example consists of, there is no value.
 */
export function fitting<Value>(stored: unknown, like: Value): Value | undefined {
  const value = partsLike(stored, like);
  if (value === null) return undefined;
  const needed = isRecord(like) ? Object.keys(like).filter((key) => isRecord(like[key])) : [];
  const isWhole = needed.every((key) => isRecord(value) && isRecord(value[key]));
  return isWhole ? (value as Value) : undefined;
}
