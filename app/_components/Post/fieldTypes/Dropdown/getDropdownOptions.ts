import { decodeString } from 'app/_helpers/decodeString';
import { type FieldChoice, fieldChoices, findChoice } from 'app/_helpers/fieldChoices';
import { decodePercent } from 'app/_helpers/searchEncoding';
import type { FieldProps } from '../FieldProps';

export type DropdownOption = FieldChoice;

interface Choices {
  /** An array or a comma-separated string. */
  values: unknown;
  fieldOptions: FieldProps['options'];
  /** What is chosen now. It stays an option after an administrator has removed it from the form. */
  chosen?: string;
}

/** The form's default choice; empty once an administrator has renamed or removed that choice. */
export const defaultChoice = ({ values, fieldOptions }: Choices) =>
  findChoice(fieldChoices(values), String(fieldOptions?.default_value ?? ''))?.value ?? '';

/** A dropdown field's options, led by a blank one if the field is configured for it. */
export function getDropdownOptions({ values, fieldOptions, chosen }: Choices): DropdownOption[] {
  const blank = fieldOptions?.blankOption === 1 ? [{ value: '', label: '' }] : [];
  const choices = fieldChoices(values);
  if (!chosen) return [...blank, ...choices];
  const current = findChoice(choices, chosen);
  // The post keeps its spelling of the choice.
  const options = choices.map((one) => (one === current ? { ...one, value: chosen } : one));
  // Where the form has a list, only old posts are encoded, and a backslash is part of the text.
  const decode = Array.isArray(values) ? decodePercent : decodeString;
  return [...blank, ...options, ...(current ? [] : [{ value: chosen, label: decode(chosen) }])];
}
