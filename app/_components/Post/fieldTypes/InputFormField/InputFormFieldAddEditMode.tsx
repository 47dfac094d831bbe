import { Input } from 'app/_components/FormElements/Input';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { usePostContextState } from '../../PostContext/PostContext';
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
> & {
  /** The field's name in a post; not needed on a member's profile. */
  name?: string;
};

/** A text input that rejects changes that break the field's validation rule. */
export function InputFormFieldAddEditMode({
  name = '',
  label,
  savedValue,
  preFilledValue,
  onChange,
  required,
  validationRegex,
  options,
}: Props) {
  // Prefer the typed value: the input remounts when the form changes.
  const written = usePostContextState().state.content?.form?.[name];
  const [text, setText] = useState(() =>
    String((written ? written.value : (savedValue ?? preFilledValue)) ?? ''),
  );
  // A prefilled value never overwrites what the user has typed.
  const lastOffered = useRef(preFilledValue);
  const offer = useEffectEvent((value: unknown) => {
    const isOwn = text !== String(lastOffered.current ?? '');
    lastOffered.current = value;
    if (!value || isOwn || written?.value === value) return;
    setText(String(value));
    onChange(value);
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
