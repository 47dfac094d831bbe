import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useEffect } from 'react';
import { usePostContextState } from '../../PostContext/PostContext';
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
  const { presets } = usePostContextState().state;
  // Until the author chooses, the choice follows the form, which may have changed since it was cached.
  const isOpen = (savedValue ?? null) === null || presets?.form?.[field.name]?.isDefault;
  const report = useLatest(field.onPreset ?? field.onChange);
  useEffect(() => {
    if (isOpen && defaultValue !== (savedValue ?? '')) report.current(defaultValue);
  }, [isOpen, savedValue, defaultValue, report]);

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
