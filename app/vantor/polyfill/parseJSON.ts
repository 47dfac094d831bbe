/** The value of a JSON text. What is no text, or no JSON, stays as it is. */
export function parseJSON(value: unknown): unknown {
  if (typeof value !== 'string' || !value) return value;
  try {
    return JSON.parse(value);
  } catch {
    return value;
  }
}
