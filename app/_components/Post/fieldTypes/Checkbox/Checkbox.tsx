import { Translate } from 'app/_translate';
import { ViewLabel } from '../../PostFormFields/ViewLabel';
import type { FieldProps } from '../FieldProps';
import { ValueLine } from '../ValueLine';

/** Something that its writer has said yes or no to. */
export function Checkbox({ label, savedValue }: FieldProps) {
  if (savedValue === null || savedValue === undefined) return null;
  return (
    <>
      <ViewLabel>{label.post}</ViewLabel>
      <ValueLine>
        <Translate id={savedValue ? 'yes' : 'no'} />
      </ValueLine>
    </>
  );
}
