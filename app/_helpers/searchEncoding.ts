/** Escapes only what would change a keyword's meaning in a search string. */
export const escapeKeyword = (text: string) => text.replace(/[&%+]/g, encodeURIComponent);

/** Decodes percent escapes. Malformed input is returned unchanged. */
export function decodePercent(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** Decodes form-urlencoded text, in which "+" is a space. */
export const decodeFormValue = (text: string) => decodePercent(text.replaceAll('+', ' '));
