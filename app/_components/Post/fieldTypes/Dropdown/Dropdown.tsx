import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useEffect } from 'react';
import type { FieldProps } from '../FieldProps';
import { DropdownViewMode } from './DropdownViewMode';
import { getDropdownOptions } from './getDropdownOptions';

/** A single-choice field. Falls back to the form's default while unset. */
export function Dropdown({
  name,
  label,
  values,
  savedValue,
  options,
  security,
  onChange,
}: FieldProps) {
  const defaultValue = String(options?.default_value ?? '');
  const isUnset = savedValue === null || savedValue === undefined;
  const report = useLatest(onChange);
  useEffect(() => {
    if (isUnset && defaultValue) report.current(defaultValue);
  }, [isUnset, defaultValue, report]);

  return (
    <DropdownViewMode
      name={name}
      label={label}
      security={security}
      fieldOptions={options}
      defaultValue={String(savedValue ?? defaultValue)}
      dropdownOptions={getDropdownOptions({ values, fieldOptions: options })}
    />
  );
}
