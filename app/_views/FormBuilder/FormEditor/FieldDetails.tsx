import type { EditedField } from '../FormBuilderContext/editedForm';
import type { LabelChange } from '../FormBuilderContext/formHooks';

interface FieldDetailsProps {
  field: EditedField;
  /** Only for the title; the others use `useFormFieldLabelState`. */
  onFieldLabelChange?: (change: LabelChange) => void;
}

/**
 * The editors that an open card adds. They go here in this order: FormFieldLabels,
 * FormFieldSearchSettings, FormFieldSecuritySettings, FormFieldCardOptions,
 * FormFieldValidationSettings. Each gets the field and renders nothing if that has no such setting.
 */
export function FieldDetails({ field }: FieldDetailsProps) {
  return <pre>{JSON.stringify(field.options)}</pre>;
}
