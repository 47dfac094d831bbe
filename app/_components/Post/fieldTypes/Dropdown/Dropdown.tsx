import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useEffect } from 'react';
import type { FieldProps } from '../FieldProps';
import { withEditor } from '../withEditor';
import type { DropdownAddEditModeProps } from './DropdownAddEditMode';
import { DropdownViewMode, type DropdownViewModeProps } from './DropdownViewMode';
import { defaultChoice, getDropdownOptions } from './getDropdownOptions';

const Choice = withEditor<DropdownViewModeProps & DropdownAddEditModeProps>(
  DropdownViewMode,
  () => import('./DropdownAddEditMode'),
);

/** A single-choice field. Falls back to the form's default while unset. */
export function Dropdown({ values, savedValue, options, ...field }: FieldProps) {
  const defaultValue = defaultChoice({ values, fieldOptions: options });
  const isUnset = savedValue === null || savedValue === undefined;
  const report = useLatest(field.onPreset ?? field.onChange);
  useEffect(() => {
    if (isUnset && defaultValue) report.current(defaultValue);
  }, [isUnset, defaultValue, report]);

  const chosen = String(savedValue ?? defaultValue);
  return (
    <Choice
      {...field}
      fieldOptions={options}
      defaultValue={chosen}
      dropdownOptions={getDropdownOptions({ values, fieldOptions: options, chosen })}
    />
  );
}
