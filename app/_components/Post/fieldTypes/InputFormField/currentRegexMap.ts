import { withDecimalPoint } from 'app/_helpers/withDecimalPoint';

/**
 * The allowed input for each validation rule. The keys look like regexes but are only identifiers
 * and are never run. Unlisted rules are left to the server to validate.
 */
const currentRegexMap: Record<string, RegExp> = {
  '/(\\d*[.]?\\d{0,2}|^$)/': /^\s*-?[1-9]\d*(\.\d{0,2})?\s*$/,
  '/[0-9]*/': /^\d*$/,
};

/** Whether the text satisfies the rule. Empty text always does. */
export const accepts = (rule: string | null | undefined, text: string) =>
  !text || (currentRegexMap[rule ?? '']?.test(text) ?? true);

/** What a field with this rule makes of the typed text, or null if it refuses that. */
export const acceptedText = (rule: string | null | undefined, typed: string) =>
  [typed, withDecimalPoint(typed)].find((text) => accepts(rule, text)) ?? null;
