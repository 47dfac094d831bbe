/** Undoes the server's backslash and percent escaping. Malformed input is returned unchanged. */
export function decodeString(text: string): string {
  try {
    return decodeURIComponent(text.replace(/\\([\s\S])/g, '$1'));
  } catch {
    return text;
  }
}
