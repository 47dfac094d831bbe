import { type FieldChoice, fieldChoices } from 'app/_helpers/fieldChoices';
import type { FieldProps } from '../FieldProps';

export type DropdownOption = FieldChoice;

interface Choices {
  /** An array or a comma-separated string. */
  values: unknown;
  fieldOptions: FieldProps['options'];
}

/** A dropdown field's options, led by a blank one if the field is configured for it. */
export function getDropdownOptions({ values, fieldOptions }: Choices): DropdownOption[] {
  const blank = fieldOptions?.blankOption === 1 ? [{ value: '', label: '' }] : [];
  return [...blank, ...fieldChoices(values)];
}
