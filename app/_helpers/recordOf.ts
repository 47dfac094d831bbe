/** Like `Object.fromEntries`, which takes some ten times as long for a thousand new keys. */
export function recordOf<Value>(entries: Iterable<readonly [string, Value]>) {
  const record: Record<string, Value> = {};
  for (const [key, value] of entries) record[key] = value;
  return record;
}
