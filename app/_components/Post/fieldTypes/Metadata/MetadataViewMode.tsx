/*
 * Shows saved name/value pairs as disabled inputs, each labelled with the pair's name. Blank pairs
 * are dropped first, so a field that holds nothing else renders neither label nor container.
 */
import { Container } from 'app/_components/FormElements/Container';
import { Input } from 'app/_components/FormElements/Input';
import { styled } from 'lib/styling';
import { ViewLabel } from '../../PostFormFields/ViewLabel';
import type { FieldProps } from '../FieldProps';
import { filledEntries } from './MetadataEntry';

/** Custom name/value pairs entered by the author. */
export function MetadataViewMode({ label, savedValue }: FieldProps) {
  // One filled part is enough: a pair with an empty name and the value "x" stays, and "x" then
  // serves as its aria-label.
  const entries = filledEntries(savedValue);
  if (!entries.length) return null;
  return (
    <>
      <ViewLabel>{label.post}</ViewLabel>
      <Container>
        {entries.map(({ id, name, value }) => (
          <Value
            key={id}
            disabled
            padded
            label={name}
            aria-label={name ? undefined : value}
            value={value}
          />
        ))}
      </Container>
    </>
  );
}

/** Read-only, but without the faded look of a disabled input. */
const Value = styled(Input)`
  .MuiOutlinedInput-root.Mui-disabled {
    opacity: 1;
  }
`;
