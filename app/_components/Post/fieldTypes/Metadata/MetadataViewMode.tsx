import { Container } from 'app/_components/FormElements/Container';
import { Input } from 'app/_components/FormElements/Input';
import { styled } from 'lib/styling';
import { ViewLabel } from '../../PostFormFields/ViewLabel';
import type { FieldProps } from '../FieldProps';

interface MetadataItem {
  id: string;
  name: string;
  value: string;
}

/** Custom name/value pairs entered by the author. */
export function MetadataViewMode({ label, savedValue }: FieldProps) {
  if (!Array.isArray(savedValue) || !savedValue.length) return null;
  return (
    <>
      <ViewLabel>{label.post}</ViewLabel>
      <Container>
        {savedValue.map(({ id, name, value }: MetadataItem) => (
          <Value key={id} disabled padded label={name} value={value} />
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
