import { Input } from 'app/_components/FormElements/Input';
import { useEffect, useEffectEvent, useState } from 'react';
import { usePostContextState } from '../../PostContext/PostContext';
import type { FieldProps } from '../FieldProps';
import { accepts } from './currentRegexMap';

type Props = Pick<
  FieldProps,
  | 'name'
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
  name,
  label,
  savedValue,
  preFilledValue,
  onChange,
  required,
  validationRegex,
  options,
}: Props) {
  // What was typed comes first: with another form the box is a new one.
  const written = usePostContextState().state.content?.form?.[name];
  const [text, setText] = useState(() =>
    String((written ? written.value : (savedValue ?? preFilledValue)) ?? ''),
  );
  const reportPreFilled = useEffectEvent(() => {
    if (!written && savedValue == null && preFilledValue) onChange(preFilledValue);
  });
  useEffect(() => reportPreFilled(), []);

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
