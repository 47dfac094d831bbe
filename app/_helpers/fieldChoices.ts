import { decodeString } from './decodeString';

export interface FieldChoice {
  /** What posts store. */
  value: string;
  label: string;
}

/** A field's choices, which are stored as a list or as one text of encoded choices with commas. */
export function fieldChoices(values: unknown): FieldChoice[] {
  if (Array.isArray(values)) return values.map(String).map((value) => ({ value, label: value }));
  // The cache parses a single "5" as a number.
  const text = typeof values === 'object' ? '' : String(values ?? '');
  if (!text) return [];
  return text.split(',').map((value) => ({ value, label: decodeString(value) }));
}

/** The choice that a text stands for. Both may be encoded, or only one of them. */
export const findChoice = (choices: readonly FieldChoice[], text: string) =>
  choices.find(({ value }) => value === text) ??
  choices.find(({ label }) => label === decodeString(text));
