import { Select } from 'app/_components/FormElements/Select';
import { useResettingState } from 'app/_helpers/hooks/useResettingState';
import { useWordedOptions } from 'app/_translate/useValueText';
import type { FieldProps } from '../FieldProps';
import type { DropdownOption } from './getDropdownOptions';

export interface DropdownAddEditModeProps
  extends Pick<FieldProps, 'name' | 'label' | 'onChange' | 'padded' | 'required'> {
  /** A change of it replaces the current choice. */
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
  const [value, setValue] = useResettingState<unknown>(defaultValue);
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
