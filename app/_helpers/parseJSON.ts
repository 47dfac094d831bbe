/** More levels than any real value has, and few enough for recursive functions. */
const MAX_DEPTH = 500;

const isNested = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Replaces what is nested too deeply by null, so that it breaks nothing but itself. */
function withoutDepths(value: unknown, depth = 0): unknown {
  if (!isNested(value)) return value;
  if (depth === MAX_DEPTH) return null;
  // A menu may have thousands of items, for which `Object.entries` takes ten times as long.
  for (const key in value) {
    const item = value[key];
    if (isNested(item) && withoutDepths(item, depth + 1) === null) value[key] = null;
  }
  return value;
}

/** Parses a JSON string. Non-strings and invalid JSON are returned unchanged. */
export function parseJSON(value: unknown): unknown {
  if (typeof value !== 'string' || !value) return value;
  try {
    return withoutDepths(JSON.parse(value));
  } catch {
    return value;
  }
}
