import { DatePicker } from 'app/_components/FormElements/DateTime/DatePicker';
import { noonOf, storedDay } from 'app/_helpers/storedDay';
import { useState } from 'react';
import type { EditorProps } from '../FieldProps';

export default function DateFieldAddEditMode({
  label,
  savedValue,
  options,
  required,
  onChange,
}: EditorProps) {
  const [initial] = useState(() => ({
    value: savedValue,
    day: savedValue ? storedDay(savedValue) : undefined,
  }));
  return (
    <DatePicker
      label={label.input}
      required={required}
      value={initial.day}
      disableBefore={Number(options?.preventPastDateSelect) ? new Date() : undefined}
      // Noon of the same day in another zone is no change.
      onChange={(day) => onChange(initial.day?.isSame(day, 'day') ? initial.value : noonOf(day))}
      onClear={required ? undefined : () => onChange(null)}
    />
  );
}
