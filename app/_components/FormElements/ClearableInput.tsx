import { faMagnifyingGlass, faTimesCircle } from '@fortawesome/free-solid-svg-icons';
import { useForkRef } from '@mui/material/utils';
import { useTranslate } from 'app/_translate';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { type ComponentProps, useEffect, useRef } from 'react';
import { Input } from './Input';

export interface ClearableInputProps extends ComponentProps<typeof Input> {
  value?: string;
  onInputChange?: (text: string) => void;
  /** Makes it a search field: a magnifier, and this text as its name and placeholder. */
  searchLabel?: string;
  /** Focuses the input on mount, or when this turns true. */
  focusInput?: boolean;
}

/** A text field with a button that empties it. */
export function ClearableInput({
  value = '',
  onInputChange = () => {},
  searchLabel,
  disabled = false,
  focusInput = false,
  inputRef,
  ...rest
}: ClearableInputProps) {
  const input = useRef<HTMLInputElement>(null);
  const refs = useForkRef(input, inputRef);
  const clearLabel = useTranslate({ id: 'clear_field', defaultText: 'Clear' });
  useEffect(() => {
    if (focusInput) input.current?.focus();
  }, [focusInput]);

  const clear = () => {
    onInputChange('');
    if (!input.current) return;
    // Clear the DOM value too, in case the parent does not control it.
    input.current.value = '';
    input.current.focus();
  };
  return (
    <Field
      padded
      value={value}
      disabled={disabled}
      inputRef={refs}
      onChange={(event) => onInputChange(event.target.value)}
      endAdornment={
        !disabled &&
        value !== '' && <Icon icon={faTimesCircle} onClick={clear} title={clearLabel} />
      }
      {...rest}
      {...(searchLabel && {
        placeholder: searchLabel,
        'aria-label': searchLabel,
        leftAdornment: <Icon icon={faMagnifyingGlass} />,
      })}
    />
  );
}

const Field = styled(Input)`
  .MuiOutlinedInput-root {
    padding-right: 0;
  }
`;
