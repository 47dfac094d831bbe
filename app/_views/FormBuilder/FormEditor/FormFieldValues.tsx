/*
 * Edits the choices of a dropdown as a sortable list to which new entries can be typed or pasted.
 * Stored values become search entities for the picker, and each change turns the entities back
 * into plain labels.
 */
import { AutoComplete } from 'app/_components/FormElements/AutoComplete/AutoComplete';
import { fieldChoices } from 'app/_helpers/fieldChoices';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { getSearchDropdownValueEntity } from 'app/vantor/hooks/search/searchEntities';
import { useMemo } from 'react';
import type { EditedField } from '../FormBuilderContext/editedForm';
import { useFormFieldState } from '../FormBuilderContext/formHooks';

const none: SearchEntity[] = [];

/** The choices of a dropdown field. */
export function FormFieldValues({ field: { id: fieldId, values } }: { field: EditedField }) {
  const { translate } = useTranslation();
  const { setFormField } = useFormFieldState();
  // Memoized so that the entries stay the same objects between renders; change recognises stored
  // choices by identity, not by text.
  const entries = useMemo(
    () => fieldChoices(values).map(({ label }) => getSearchDropdownValueEntity(String(label))),
    [values],
  );
  const change = (chosen: SearchEntity[]) => {
    // Posts hold the stored choices as they are, blanks included.
    const choices = chosen.map((one) => (entries.includes(one) ? one.label : one.label.trim()));
    // Drops empty labels and repeats, keeping the first of each in order. With 'a ' stored, adding
    // ' b ' and 'b' gives 'a ' and 'b'.
    setFormField({ fieldId, key: 'values', value: [...new Set(choices.filter(Boolean))] });
  };
  return (
    <AutoComplete
      multiple
      allowCreateOption
      allowPaste
      sortable
      label={translate('available_options')}
      placeholder={translate('available_options_hint')}
      options={none}
      value={entries}
      onStateChange={change}
    />
  );
}
