import { Select } from 'app/_components/FormElements/Select';
import { useWordedOptions } from 'app/_translate/useValueText';
import { useState } from 'react';
import type { FieldProps } from '../FieldProps';
import type { DropdownOption } from './getDropdownOptions';

export interface DropdownAddEditModeProps
  extends Pick<FieldProps, 'name' | 'label' | 'onChange' | 'padded' | 'required'> {
  /** The initial choice. */
  defaultValue: string;
  dropdownOptions: DropdownOption[];
}

export default function DropdownAddEditMode({
  name,
  label,
  padded,
  required,
  defaultValue,
  dropdownOptions,
  onChange,
}: DropdownAddEditModeProps) {
  const [value, setValue] = useState<unknown>(defaultValue);
  return (
    <Select
      {...{ name, padded, required, value }}
      label={label.input}
      options={useWordedOptions(dropdownOptions)}
      onChange={({ target }) => {
        setValue(target.value);
        onChange(target.value);
      }}
    />
  );
}
