import { afterClick } from 'app/_helpers/afterPress';
import { history } from 'app/_helpers/history';
import { useDebouncedInput } from 'app/_helpers/unsavedWork/useDebouncedInput';
import { useLayoutEffect, useRef, useState } from 'react';
import { ClearableInput, type ClearableInputProps } from './ClearableInput';

interface DebouncedClearableInputProps extends Omit<ClearableInputProps, 'onChange'> {
  /** `isLate` if the press that has left a search field has opened another URL meanwhile. */
  onChange: (text: string, isLate: boolean) => void;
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
  const isSearch = Boolean(rest.searchLabel);
  const [localState, setLocalState] = useState(value);
  const reported = useRef(value);
  const debouncedDispatch = useDebouncedInput((text: string) => {
    const { entryNumber } = history;
    const report = () => {
      reported.current = text;
      onChange(text, history.entryNumber !== entryNumber);
    };
    // Leaving a search field is often a press on what it has found.
    if (isSearch) afterClick(report);
    else report();
  }, delay);

  useLayoutEffect(() => {
    // Ignore the parent echoing back what we reported: the user may have typed more since.
    if (value === reported.current) return;
    reported.current = value;
    // What is being typed into a form goes on top of what a colleague has saved.
    if (!isSearch && debouncedDispatch.isPending()) return;
    debouncedDispatch.cancel();
    setLocalState(value);
  }, [value, isSearch, debouncedDispatch]);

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
