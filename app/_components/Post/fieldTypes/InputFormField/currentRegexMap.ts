/**
 * What may stand in a field, by the rule that its form names. The rules are names, written like patterns:
 * they are never run. A rule that is not listed leaves the check to the server.
 */
const currentRegexMap: Record<string, RegExp> = {
  '/(\\d*[.]?\\d{0,2}|^$)/': /^\s*-?[1-9]\d*(\.\d{0,2})?\s*$/,
  '/[0-9]*/': /^\d*$/,
};

/** Whether a field accepts a text; an empty one always. */
export const accepts = (rule: string | null | undefined, text: string) =>
  !text || (currentRegexMap[rule ?? '']?.test(text) ?? true);
