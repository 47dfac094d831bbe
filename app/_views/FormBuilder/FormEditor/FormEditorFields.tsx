import { Sortable } from 'app/_components/Sortable/Sortable';
import { useCallback } from 'react';
import type { FieldId } from '../FormBuilderContext/editedForm';
import { useSetFormState } from '../FormBuilderContext/FormBuilderContext';
import { useFormFieldsState } from '../FormBuilderContext/formHooks';
import { CreateFieldTemplate } from './CreateFieldTemplate';
import { FormFieldCard } from './FormFieldCard';

/** A card for each field, sorted by dragging. */
export function FormEditorFields() {
  const { formFields, setFormFields } = useFormFieldsState();
  const setFormState = useSetFormState();
  const remove = useCallback(
    ({ fieldId }: { fieldId: FieldId }) =>
      setFormState((form) => ({
        ...form,
        fields: form.fields.filter(({ id }) => id !== fieldId),
      })),
    [setFormState],
  );
  return (
    <Sortable items={formFields} getLabel={({ name }) => name} onSort={setFormFields}>
      {(field, { ref, handleRef }) => (
        <CreateFieldTemplate ref={ref} field={field}>
          <FormFieldCard field={field} handleRef={handleRef} onRemove={remove} />
        </CreateFieldTemplate>
      )}
    </Sortable>
  );
}
