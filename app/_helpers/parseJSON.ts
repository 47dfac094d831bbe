/** More levels than any real value has, and few enough for recursive functions. */
const MAX_DEPTH = 500;

/** Replaces what is nested too deeply by null, so that it breaks nothing but itself. */
function withoutDepths(value: unknown, depth = 0): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (depth === MAX_DEPTH) return null;
  for (const [key, item] of Object.entries(value)) {
    if (withoutDepths(item, depth + 1) !== item) Object.assign(value, { [key]: null });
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
