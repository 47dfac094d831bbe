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
  /** Of the field in a post; a member's profile needs none. */
  name?: string;
};

/** A text box that takes no letter its form doesn't allow. */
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
  // What was typed comes first: with another form the box is a new one.
  const written = usePostContextState().state.content?.form?.[name];
  const [text, setText] = useState(() =>
    String((written ? written.value : (savedValue ?? preFilledValue)) ?? ''),
  );
  // A value that comes ready never replaces what is the writer's own.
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
