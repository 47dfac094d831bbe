import { keyframes } from '@emotion/react';
import { styled } from 'lib/styling';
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
  <Column>
    <FormFieldLabels field={field} onChange={onFieldLabelChange} />
    <FormFieldSearchSettings field={field} />
    <FormFieldSecuritySettings field={field} />
    <FormFieldCardOptions field={field} />
    <FormFieldValidationSettings field={field} />
  </Column>
);

const appear = keyframes`from { opacity: 0; }`;

const Column = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 0.5rem;

  @media (prefers-reduced-motion: no-preference) {
    animation: ${appear} 500ms;
  }
`;
