/*
 * Types the props that editors of a field's options share.
 */
import type { EditedField, FieldId } from '../../FormBuilderContext/editedForm';

export interface OptionsEditorProps {
  fieldId: FieldId;
  options: Record<string, unknown>;
  values: EditedField['values'];
}
