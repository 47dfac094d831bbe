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
  // A new array for every change of the row, which also refills a picker that was cleared.
  const value = useMemo(() => options.filter(({ id }) => id === folder.form.id), [options, folder]);
  const pick = ([entry]: SearchEntity[]) => {
    const form = formOptions.find(({ id }) => id === entry?.id) ?? folder.form;
    changeFolder({ folder, context }, { form });
  };
  return (
    <AutoComplete
      label={<Translate id="form_name" />}
      options={options}
      value={value}
      disabled={disabled}
      onStateChange={pick}
    />
  );
}
