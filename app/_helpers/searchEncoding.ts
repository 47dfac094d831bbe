/** Escapes only what would change a keyword's meaning in a search string. */
export const escapeKeyword = (text: string) => text.replace(/[&%+]/g, encodeURIComponent);

/** Decodes percent escapes. A "%" that starts none, as in "100% done", stays as it is. */
export const decodePercent = (text: string) =>
  text.replace(/(%[\da-f]{2})+/gi, (escapes) => {
    try {
      return decodeURIComponent(escapes);
    } catch {
      return escapes;
    }
  });

/** Decodes form-urlencoded text, in which "+" is a space. */
export const decodeFormValue = (text: string) => decodePercent(text.replaceAll('+', ' '));
