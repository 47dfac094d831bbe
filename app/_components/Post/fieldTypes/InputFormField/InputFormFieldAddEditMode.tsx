import { Input } from 'app/_components/FormElements/Input';
import { type InputEvent, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FieldProps } from '../FieldProps';
import { acceptedText } from './currentRegexMap';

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
    const accepted = acceptedText(validationRegex, typed);
    if (accepted === null) return;
    setText(accepted);
    onChange(accepted);
  };
  /** Refused before it replaces a selection, or what is typed next would join the old text. */
  const refuse = (event: InputEvent<HTMLElement>) => {
    if (!(event.target instanceof HTMLInputElement)) return;
    const { value, selectionStart, selectionEnd } = event.target;
    const typed =
      value.slice(0, selectionStart ?? 0) + event.data + value.slice(selectionEnd ?? value.length);
    if (acceptedText(validationRegex, typed) === null) event.preventDefault();
  };
  return (
    <Input
      padded
      label={label.input}
      required={required}
      prefix={options?.prefix ? String(options.prefix) : undefined}
      value={text}
      onBeforeInput={refuse}
      onChange={({ target }) => change(target.value)}
    />
  );
}
