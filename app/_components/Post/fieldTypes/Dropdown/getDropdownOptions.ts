import { decodeString } from 'app/_helpers/decodeString';
import { type FieldChoice, fieldChoices } from 'app/_helpers/fieldChoices';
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
export function defaultChoice({ values, fieldOptions }: Choices) {
  const preset = String(fieldOptions?.default_value ?? '');
  return fieldChoices(values).some(({ value }) => value === preset) ? preset : '';
}

/** A dropdown field's options, led by a blank one if the field is configured for it. */
export function getDropdownOptions({ values, fieldOptions, chosen }: Choices): DropdownOption[] {
  const blank = fieldOptions?.blankOption === 1 ? [{ value: '', label: '' }] : [];
  const choices = fieldChoices(values);
  const isRemoved = chosen && !choices.some(({ value }) => value === chosen);
  return [
    ...blank,
    ...choices,
    ...(isRemoved ? [{ value: chosen, label: decodeString(chosen) }] : []),
  ];
}
