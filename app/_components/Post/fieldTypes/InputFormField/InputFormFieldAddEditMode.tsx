import { Input } from 'app/_components/FormElements/Input';
import { useInputProblem } from 'app/_components/FormElements/useInputProblem';
import { shownNumber } from 'app/_helpers/typedNumber';
import { useTranslate } from 'app/_translate';
import { type InputEvent, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FieldProps } from '../FieldProps';
import { exampleFor, refusesKey, storedText, type TextRules, takesNumber } from './currentRegexMap';

type Props = TextRules &
  Pick<
    FieldProps,
    | 'label'
    | 'savedValue'
    | 'preFilledValue'
    | 'onChange'
    | 'onPreset'
    | 'required'
    | 'autoComplete'
  >;

/** The key that has turned one text into another, if it was just one. */
const keyBetween = (before: string, after: string) =>
  after.length === before.length + 1
    ? [...after].find((letter, index) => letter !== before[index])
    : undefined;

/** A line of text. If its rule asks for a number, it is read in the member's language. */
export function InputFormFieldAddEditMode({
  label,
  savedValue,
  preFilledValue,
  onChange,
  onPreset = onChange,
  required,
  autoComplete,
  ...field
}: Props) {
  const shown = (value: unknown) => {
    const stored = String(value ?? '');
    return takesNumber(field) ? shownNumber(stored) : stored;
  };
  const [text, setText] = useState(() => shown(savedValue ?? preFilledValue));
  const [isWrong, setWrong] = useState(false);
  // A prefilled value never overwrites what the user has typed.
  const lastOffered = useRef(preFilledValue);
  const offer = useEffectEvent((value: unknown) => {
    const isOwn = text !== shown(lastOffered.current);
    lastOffered.current = value;
    if (!value || isOwn || savedValue === value) return;
    setText(shown(value));
    onPreset(value);
  });
  useEffect(() => offer(preFilledValue), [preFilledValue]);

  const input = useRef<HTMLInputElement>(null);
  const problem = useTranslate({
    id: 'number_invalid',
    extraProps: { example: shownNumber(exampleFor(field)) },
  });
  const { leave, isWrong: isTold } = useInputProblem(isWrong ? problem : '', input);

  const change = (typed: string, isComposing: boolean) => {
    // A phone's keyboard announces no keys. While it composes a word, a dropped letter would have it enter
    // the others again.
    const key = !isComposing && keyBetween(text, typed);
    if (key && refusesKey(field, key, typed)) return;
    const stored = storedText(field, typed);
    setText(typed);
    setWrong(stored === null);
    if (stored !== null) onChange(stored);
  };
  /** Refused before it replaces a selection, or what is typed next would join the old text. */
  const refuse = (event: InputEvent<HTMLElement>) => {
    const { target, data } = event;
    if (!(target instanceof HTMLInputElement) || data?.length !== 1) return;
    const { value, selectionStart, selectionEnd } = target;
    const typed =
      value.slice(0, selectionStart ?? 0) + data + value.slice(selectionEnd ?? value.length);
    if (refusesKey(field, data, typed)) event.preventDefault();
  };
  return (
    <Input
      padded
      inputRef={input}
      label={label.input}
      required={required}
      autoComplete={autoComplete}
      prefix={field.options?.prefix ? String(field.options.prefix) : undefined}
      value={text}
      validationError={isTold ? { message: problem } : null}
      onBeforeInput={refuse}
      onChange={({ target, nativeEvent }) =>
        change(target.value, 'isComposing' in nativeEvent && nativeEvent.isComposing === true)
      }
      onBlur={() => {
        // As it was understood.
        const stored = storedText(field, text);
        if (stored !== null) setText(shown(stored));
        leave();
      }}
    />
  );
}
