/*
 * Offers the search rules that a field's type allows as radio buttons and stores the chosen one on
 * the field.
 */
import { Container } from 'app/_components/FormElements/Container';
import { Radio } from 'app/_components/FormElements/Radio';
import { fieldKinds } from 'app/_components/Post/fieldTypes/fieldKinds';
import { Translate } from 'app/_translate';
import type { EditedField } from '../FormBuilderContext/editedForm';
import { useFormFieldState } from '../FormBuilderContext/formHooks';

/** How search offers a field. Not every type is searchable. */
export function FormFieldSearchSettings({ field }: { field: EditedField }) {
  const { setFormField } = useFormFieldState();
  const { id: fieldId, type, searchRules } = field;
  const rules = fieldKinds[type]?.search.rules;
  // Covers both a type that fieldKinds doesn't know and one with an empty list. Each rule also
  // forms a phrase id, as in search_as_none for 'none', so a new rule needs a phrase too.
  if (!rules?.length) return null;
  return (
    <Container label={<Translate id="form_builder_dropdown_appear_in_search" />}>
      <Radio
        options={rules.map((value) => ({ value, label: <Translate id={`search_as_${value}`} /> }))}
        value={searchRules ?? ''}
        onChange={(_, value) => setFormField({ fieldId, key: 'searchRules', value })}
      />
    </Container>
  );
}
