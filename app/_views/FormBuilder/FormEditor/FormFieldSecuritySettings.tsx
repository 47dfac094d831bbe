/*
 * Splits a field's single stored security value into two independent choices, one for filling in
 * and one for viewing, and joins them again on each change. The title has no such choice and shows
 * nothing.
 */
import { Container } from 'app/_components/FormElements/Container';
import { Radio } from 'app/_components/FormElements/Radio';
import { FieldType } from 'app/_components/Post/fieldTypes/FieldType';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { EditedField } from '../FormBuilderContext/editedForm';
import { useFormFieldState } from '../FormBuilderContext/formHooks';
import { type Access, getCompositeSecurityValue, rightsOf } from './fieldSecurity';

/**
 * The action names must be the keys of the rights object, since they are used both to read the
 * current choice and to overwrite it.
 */
const actions = [
  { action: 'createEdit', labelId: 'create_edit' },
  { action: 'view', labelId: 'view' },
] as const;

/** Who may fill in a field, and who may see its value. */
export function FormFieldSecuritySettings({ field }: { field: EditedField }) {
  const { translate } = useTranslation();
  const { setFormField } = useFormFieldState();
  const { id: fieldId, type, security } = field;
  if (type === FieldType.title) return null;
  // Both rights are needed even when one changes. With createEdit 'all' and view 'owners_only',
  // setting createEdit to 'owners_only' makes both equal, so 'owners_only' is stored.
  const rights = rightsOf(security);
  return (
    <Container label={translate('form_field_set_security')}>
      {actions.map(({ action, labelId }) => (
        <Radio
          key={action}
          padded
          label={translate(labelId)}
          options={[
            { value: 'all', label: translate('all') },
            { value: 'owners_only', label: translate('owners_only') },
          ]}
          value={rights[action]}
          onChange={(_, value) =>
            setFormField({
              fieldId,
              key: 'security',
              value: getCompositeSecurityValue({ ...rights, [action]: value as Access }),
            })
          }
        />
      ))}
    </Container>
  );
}
