import { decodeString } from 'app/_helpers/decodeString';
import type { FieldProps } from '../FieldProps';

export interface DropdownOption {
  value: string;
  label: string;
}

interface Choices {
  /** An array or a comma-separated string. */
  values: unknown;
  fieldOptions: FieldProps['options'];
}

function choicesIn(values: unknown): DropdownOption[] {
  if (Array.isArray(values)) return values.map((value) => ({ value, label: value }));
  if (typeof values !== 'string' || !values) return [];
  return values.split(',').map((value) => ({ value, label: decodeString(value) }));
}

/** A dropdown field's options, led by a blank one if the field is configured for it. */
export function getDropdownOptions({ values, fieldOptions }: Choices): DropdownOption[] {
  const blank = fieldOptions?.blankOption === 1 ? [{ value: '', label: '' }] : [];
  return [...blank, ...choicesIn(values)];
}
