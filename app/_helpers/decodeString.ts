/** Text as the server escapes it, in plain form; text that can't be decoded stays as it is. */
export function decodeString(text: string): string {
  try {
    return decodeURIComponent(text.replace(/\\([\s\S])/g, '$1'));
  } catch {
    return text;
  }
}
