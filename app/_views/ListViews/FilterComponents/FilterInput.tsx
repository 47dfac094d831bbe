import { faSearch } from '@fortawesome/free-solid-svg-icons';
import {
  ClearableInput,
  type ClearableInputProps,
} from 'app/_components/FormElements/ClearableInput';

interface FilterInputProps extends Omit<ClearableInputProps, 'onChange' | 'onInputChange'> {
  /** Called with the input's value on every change. */
  onChange?: (text: string) => void;
  /** Hides the search icon. */
  hideAdornment?: boolean;
}

/** The text filter above a list. */
export const FilterInput = ({ onChange, hideAdornment = false, ...rest }: FilterInputProps) => (
  <ClearableInput
    showAdornment={!hideAdornment}
    adornment={faSearch}
    onInputChange={onChange}
    {...rest}
  />
);
