import { Translate } from 'app/_translate';
import { ViewLabel } from '../../PostFormFields/ViewLabel';
import type { FieldProps } from '../FieldProps';
import { ValueLine } from '../ValueLine';

/** Shows a checkbox field's value as "yes" or "no". */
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
