import {
  ClearableInput,
  type ClearableInputProps,
} from 'app/_components/FormElements/ClearableInput';
import { styled } from 'lib/styling';

interface FilterInputProps extends Omit<ClearableInputProps, 'onChange' | 'onInputChange'> {
  /** Called with the input's value on every change. */
  onChange?: (text: string) => void;
}

/** The text filter above a list. */
export const FilterInput = ({ onChange, ...rest }: FilterInputProps) => (
  <ClearableInput onInputChange={onChange} {...rest} />
);

/** Stands in for a hidden text filter, so that the switch which hides it doesn't move. */
export const FilterPlace = () => (
  <Invisible>
    <FilterInput />
  </Invisible>
);

const Invisible = styled.div`
  visibility: hidden;
`;
