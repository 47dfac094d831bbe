import { AutoComplete } from 'app/_components/FormElements/AutoComplete';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { getSearchDropdownValueEntity } from 'app/vantor/hooks/search/searchEntities';
import { useMemo } from 'react';
import { type EditedField, readChoices } from '../FormBuilderContext/editedForm';
import { useFormFieldState } from '../FormBuilderContext/formHooks';

const none: SearchEntity[] = [];

/** The choices of a dropdown field. */
export function FormFieldValues({ field: { id: fieldId, values } }: { field: EditedField }) {
  const { setFormField } = useFormFieldState();
  const entries = useMemo(() => {
    const choices = readChoices(values);
    return Array.isArray(choices) ? choices.map(getSearchDropdownValueEntity) : none;
  }, [values]);
  return (
    <AutoComplete
      multiple
      allowCreateOption
      allowPaste
      sortable
      label="Available options"
      placeholder="Create new option or paste comma separated..."
      options={none}
      value={entries}
      onStateChange={(chosen) =>
        setFormField({ fieldId, key: 'values', value: chosen.map(({ label }) => label) })
      }
    />
  );
}
