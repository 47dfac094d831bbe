import { Input } from 'app/_components/FormElements/Input';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FieldProps } from '../FieldProps';
import { accepts } from './currentRegexMap';

type Props = Pick<
  FieldProps,
  | 'label'
  | 'savedValue'
  | 'preFilledValue'
  | 'onChange'
  | 'onPreset'
  | 'required'
  | 'validationRegex'
  | 'options'
>;

/** A text input that rejects changes that break the field's validation rule. */
export function InputFormFieldAddEditMode({
  label,
  savedValue,
  preFilledValue,
  onChange,
  onPreset = onChange,
  required,
  validationRegex,
  options,
}: Props) {
  const [text, setText] = useState(() => String(savedValue ?? preFilledValue ?? ''));
  // A prefilled value never overwrites what the user has typed.
  const lastOffered = useRef(preFilledValue);
  const offer = useEffectEvent((value: unknown) => {
    const isOwn = text !== String(lastOffered.current ?? '');
    lastOffered.current = value;
    if (!value || isOwn || savedValue === value) return;
    setText(String(value));
    onPreset(value);
  });
  useEffect(() => offer(preFilledValue), [preFilledValue]);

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
