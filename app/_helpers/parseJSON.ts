/** Parses a JSON string. Non-strings and invalid JSON are returned unchanged. */
export function parseJSON(value: unknown): unknown {
  if (typeof value !== 'string' || !value) return value;
  try {
    return JSON.parse(value);
  } catch {
    return value;
  }
}
