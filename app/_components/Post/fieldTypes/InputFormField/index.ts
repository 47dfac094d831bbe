export { InputFormField } from './InputFormField';
export { InputFormFieldAddEditMode } from './InputFormFieldAddEditMode';
