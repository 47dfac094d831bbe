import { decodeString } from './decodeString';

export interface FieldChoice {
  /** What posts store. */
  value: string;
  label: string;
}

/** A field's choices, which are stored as a list or as one text of encoded choices with commas. */
export function fieldChoices(values: unknown): FieldChoice[] {
  if (Array.isArray(values)) return values.map((value) => ({ value, label: value }));
  if (typeof values !== 'string' || !values) return [];
  return values.split(',').map((value) => ({ value, label: decodeString(value) }));
}
