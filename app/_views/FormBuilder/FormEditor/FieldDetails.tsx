import type { EditedField } from '../FormBuilderContext/editedForm';
import type { LabelChange } from '../FormBuilderContext/formHooks';
import { FormFieldCardOptions } from './FormFieldCardOptions';
import { FormFieldLabels } from './FormFieldLabels';
import { FormFieldSearchSettings } from './FormFieldSearchSettings';
import { FormFieldSecuritySettings } from './FormFieldSecuritySettings';
import { FormFieldValidationSettings } from './FormFieldValidationSettings';

interface FieldDetailsProps {
  field: EditedField;
  /** Only for the title; the others use `useFormFieldLabelState`. */
  onFieldLabelChange?: (change: LabelChange) => void;
}

/** The editors that an open card adds. Each renders nothing if the field has no such setting. */
export const FieldDetails = ({ field, onFieldLabelChange }: FieldDetailsProps) => (
  <>
    <FormFieldLabels field={field} onChange={onFieldLabelChange} />
    <FormFieldSearchSettings field={field} />
    <FormFieldSecuritySettings field={field} />
    <FormFieldCardOptions field={field} />
    <FormFieldValidationSettings field={field} />
  </>
);
