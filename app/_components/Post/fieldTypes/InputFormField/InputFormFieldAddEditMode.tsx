import { Input } from 'app/_components/FormElements/Input';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useEffect, useState } from 'react';
import type { FieldProps } from '../FieldProps';
import { accepts } from './currentRegexMap';

type Props = Pick<
  FieldProps,
  | 'label'
  | 'savedValue'
  | 'preFilledValue'
  | 'onChange'
  | 'required'
  | 'validationRegex'
  | 'options'
>;

/** A text box that takes no letter its form doesn't allow. */
export function InputFormFieldAddEditMode({
  label,
  savedValue,
  preFilledValue,
  onChange,
  required,
  validationRegex,
  options,
}: Props) {
  const [text, setText] = useState(() => String(savedValue ?? preFilledValue ?? ''));
  const report = useLatest(onChange);
  useEffect(() => {
    if (preFilledValue) report.current(preFilledValue);
  }, [preFilledValue, report]);

  const change = (typed: string) => {
    if (!accepts(validationRegex, typed)) return;
    setText(typed);
    onChange(typed);
  };
  return (
    <Input
      padded
      label={label.input}
      required={required}
      prefix={options?.prefix ? String(options.prefix) : undefined}
      value={text}
      onChange={({ target }) => change(target.value)}
    />
  );
}
