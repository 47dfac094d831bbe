/*
 * Shows a checkbox that stores a field's required flag, or a fixed starred note for the title,
 * which has nothing to switch.
 */
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { FieldType } from 'app/_components/Post/fieldTypes/FieldType';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { styled, T6 } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import type { EditedField } from '../FormBuilderContext/editedForm';
import { useFormFieldState } from '../FormBuilderContext/formHooks';

/** Whether a post needs a value in this field. It always needs a title. */
export function FormFieldRequired({ field }: { field: EditedField }) {
  const { translate } = useTranslation();
  const { setFormField } = useFormFieldState();
  const { id: fieldId, name, type, required } = field;
  // Returns before the checkbox, so the title's flag can't be changed from here, and its stored
  // value isn't consulted either.
  if (type === FieldType.title) {
    return (
      <T6>
        <Translate id="required" /> <Star>*</Star>
      </T6>
    );
  }
  // An unset flag shows as unticked, and a change always stores a real boolean. The field's name
  // as description tells the equally labelled boxes apart for screen readers.
  return (
    <Checkbox
      inlineLabel
      label={translate('make_required')}
      // Every field has such a box.
      aria-description={name}
      checked={Boolean(required)}
      onChange={({ target }) => setFormField({ fieldId, key: 'required', value: target.checked })}
    />
  );
}

const Star = styled.span`
  color: ${brandTextColor('primary')};
`;
