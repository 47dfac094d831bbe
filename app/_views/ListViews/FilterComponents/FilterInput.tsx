import { faSearch } from '@fortawesome/free-solid-svg-icons';
import {
  ClearableInput,
  type ClearableInputProps,
} from 'app/_components/FormElements/ClearableInput';

interface FilterInputProps extends Omit<ClearableInputProps, 'onChange' | 'onInputChange'> {
  /** Gets the whole text at each change. */
  onChange?: (text: string) => void;
  /** Leaves out the magnifying glass. */
  hideAdornment?: boolean;
}

/** The field above a list that narrows it down. */
export const FilterInput = ({ onChange, hideAdornment = false, ...rest }: FilterInputProps) => (
  <ClearableInput
    showAdornment={!hideAdornment}
    adornment={faSearch}
    onInputChange={onChange}
    {...rest}
  />
);
