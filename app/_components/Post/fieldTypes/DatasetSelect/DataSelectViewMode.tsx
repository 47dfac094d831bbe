import { ViewLabel } from '../../PostFormFields/ViewLabel';
import type { FieldProps } from '../FieldProps';
import { ValueLine } from '../ValueLine';

interface PickedRow {
  name: string;
  value: string | number;
}

/** The names of the picked rows, one below the other. */
export function DataSelectViewMode({
  label,
  savedValue,
}: Pick<FieldProps, 'label' | 'savedValue'>) {
  if (!Array.isArray(savedValue) || !savedValue.length) return null;
  return (
    <>
      <ViewLabel>{label.post}</ViewLabel>
      {savedValue.map(({ name, value }: PickedRow) => (
        <ValueLine key={value}>{name}</ValueLine>
      ))}
    </>
  );
}
