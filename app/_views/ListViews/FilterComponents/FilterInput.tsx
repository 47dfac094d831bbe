import {
  ClearableInput,
  type ClearableInputProps,
} from 'app/_components/FormElements/ClearableInput';

interface FilterInputProps extends Omit<ClearableInputProps, 'onChange' | 'onInputChange'> {
  /** Called with the input's value on every change. */
  onChange?: (text: string) => void;
}

/** The text filter above a list. */
export const FilterInput = ({ onChange, ...rest }: FilterInputProps) => (
  <ClearableInput onInputChange={onChange} {...rest} />
);
