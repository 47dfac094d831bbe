import { usePostContextState } from '../../PostContext/PostContext';
import { PostMode } from '../../PostContext/types';
import { ValidationWrapper } from '../../PostFormFields/ValidationWrapper';
import type { FieldProps } from '../FieldProps';
import { InputFormFieldAddEditMode } from './InputFormFieldAddEditMode';
import { InputFormFieldViewMode } from './InputFormFieldViewMode';

/** A line of text, or a number as it was typed. */
export function InputFormField(props: FieldProps) {
  const { mode } = usePostContextState();
  if (mode === PostMode.view) return <InputFormFieldViewMode {...props} />;
  // The server fills in what has a default.
  if (props.options?.default_value) return null;
  return (
    <ValidationWrapper inputName={props.name}>
      <InputFormFieldAddEditMode {...props} />
    </ValidationWrapper>
  );
}
