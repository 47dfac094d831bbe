import { afterClick } from 'app/_helpers/afterPress';
import { useDebouncedInput } from 'app/_helpers/unsavedWork/useDebouncedInput';
import { useLayoutEffect, useRef, useState } from 'react';
import { ClearableInput, type ClearableInputProps } from './ClearableInput';

interface DebouncedClearableInputProps extends Omit<ClearableInputProps, 'onChange'> {
  onChange: (text: string) => void;
  /** Milliseconds without a further change before `onChange` is called. */
  delay?: number;
}

/** A text field with a debounced `onChange`, which is flushed on blur. */
export function DebouncedClearableInput({
  value = '',
  onChange,
  delay = 300,
  type = 'text',
  min = 0,
  placeholder = '',
  onBlur,
  ...rest
}: DebouncedClearableInputProps) {
  const [localState, setLocalState] = useState(value);
  const reported = useRef(value);
  const debouncedDispatch = useDebouncedInput((text: string) => {
    const report = () => {
      reported.current = text;
      onChange(text);
    };
    // Leaving a search field is often a press on what it has found.
    if (rest.searchLabel) afterClick(report);
    else report();
  }, delay);

  useLayoutEffect(() => {
    // Ignore the parent echoing back what we reported: the user may have typed more since.
    if (value === reported.current) return;
    reported.current = value;
    debouncedDispatch.cancel();
    setLocalState(value);
  }, [value, debouncedDispatch]);

  const change = (text: string) => {
    setLocalState(text);
    debouncedDispatch(text);
  };
  return (
    <ClearableInput
      {...{ type, min, placeholder }}
      value={localState}
      onInputChange={change}
      onBlur={(event) => {
        debouncedDispatch.flush();
        onBlur?.(event);
      }}
      {...rest}
    />
  );
}
