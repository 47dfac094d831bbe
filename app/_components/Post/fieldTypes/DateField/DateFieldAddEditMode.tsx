import { DatePicker } from 'app/_components/FormElements/DateTime/DatePicker';
import dayjs from 'dayjs';
import { useState } from 'react';
import type { EditorProps } from '../FieldProps';

/** Days are stored at local noon, so that readers in nearby time zones see the same day. */
const NOON = 12;

export default function DateFieldAddEditMode({
  label,
  savedValue,
  options,
  required,
  onChange,
}: EditorProps) {
  const [initialDay] = useState(() =>
    savedValue ? dayjs.unix(Number(savedValue)).toDate() : undefined,
  );
  return (
    <DatePicker
      label={label.input}
      required={required}
      value={initialDay}
      disableBefore={Number(options?.preventPastDateSelect) ? new Date() : undefined}
      onChange={(day) => onChange(dayjs(day).hour(NOON).startOf('hour').unix())}
      onClear={required ? undefined : () => onChange(null)}
    />
  );
}
