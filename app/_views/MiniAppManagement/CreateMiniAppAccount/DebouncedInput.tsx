/*
 * Holds typed text locally and passes it on through a debounced callback, or at once when the
 * field loses focus.
 */
import { Input } from 'app/_components/FormElements/Input';
import { useDebouncedInput } from 'app/_helpers/unsavedWork/useDebouncedInput';
import { type PhraseId, Translate } from 'app/_translate';
import { useState } from 'react';

interface DebouncedInputProps {
  labelId: PhraseId;
  value: string;
  onChange: (text: string) => void;
  isSecret?: boolean;
  disabled?: boolean;
}

const DELAY = 300;

/** A text field that reports its text once the typing pauses. */
export function DebouncedInput({
  labelId,
  value,
  onChange,
  isSecret,
  disabled,
}: DebouncedInputProps) {
  // Takes value only as its starting text: a later change of the prop doesn't alter what the field
  // shows.
  const [text, setText] = useState(value);
  const reportSoon = useDebouncedInput(onChange, DELAY);
  return (
    <Input
      padded
      label={<Translate id={labelId} />}
      type={isSecret ? 'password' : 'text'}
      autoComplete={isSecret ? 'new-password' : 'off'}
      lpIgnore="true"
      disabled={disabled}
      value={text}
      onChange={({ target }) => {
        // Updates the field at once, while the parent hears of it after DELAY milliseconds without
        // typing.
        setText(target.value);
        reportSoon(target.value);
      }}
      onBlur={reportSoon.flush}
    />
  );
}
