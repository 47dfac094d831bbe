import { faSquare, faSquareCheck } from '@fortawesome/free-regular-svg-icons';
import { Translate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { ViewLabel } from '../../PostFormFields/ViewLabel';
import type { FieldProps } from '../FieldProps';
import { ValueLine } from '../ValueLine';
import { withEditor } from '../withEditor';

function CheckboxViewMode({ label, savedValue }: FieldProps) {
  return (
    <>
      <ViewLabel>{label.post}</ViewLabel>
      <ValueLine>
        <Glyph icon={savedValue ? faSquareCheck : faSquare} />{' '}
        <Translate id={savedValue ? 'yes' : 'no'} />
      </ValueLine>
    </>
  );
}

/** A yes/no field. A box that was never touched counts as unticked. */
export const Checkbox = withEditor(
  CheckboxViewMode,
  () => import('./CheckboxAddEditMode'),
  '2.5rem',
);
