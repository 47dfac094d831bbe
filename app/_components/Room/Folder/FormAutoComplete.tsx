import { AutoComplete } from 'app/_components/FormElements/AutoComplete/AutoComplete';
import { Translate } from 'app/_translate';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { useMemo } from 'react';
import type { FormEntry } from '../roomState';
import { changeFolder, type FolderProps } from './changeFolder';

interface FormAutoCompleteProps extends FolderProps {
  formOptions: FormEntry[];
  disabled?: boolean;
}

/** Picks a folder's form. A folder always has one, so clearing the picker keeps the current form. */
export function FormAutoComplete({
  folder,
  context,
  formOptions,
  disabled,
}: FormAutoCompleteProps) {
  const options = useMemo(() => formOptions.map(({ id, label }) => ({ id, label })), [formOptions]);
  // Kept while the form is the same, so that a cleared picker stays empty to search by typing.
  const formId = folder.form.id;
  const value = useMemo(() => options.filter(({ id }) => id === formId), [options, formId]);
  const pick = ([entry]: SearchEntity[]) => {
    const form = formOptions.find(({ id }) => id === entry?.id);
    if (form) changeFolder({ folder, context }, { form });
  };
  return (
    <AutoComplete
      label={<Translate id="form_name" />}
      options={options}
      value={value}
      disabled={disabled}
      isNeverEmpty
      onStateChange={pick}
    />
  );
}
