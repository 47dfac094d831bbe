import { Container } from 'app/_components/FormElements/Container';
import { Radio } from 'app/_components/FormElements/Radio';
import { FieldType } from 'app/_components/Post/fieldTypes/FieldType';
import { Translate } from 'app/_translate';
import type { EditedField } from '../FormBuilderContext/editedForm';
import { useFormFieldState } from '../FormBuilderContext/formHooks';

const string = { label: 'String', value: 'string' };
const range = { label: 'Range', value: 'range' };
const none = { label: 'Not searchable', value: 'none' };

const inputSearchOptions = [string, range, none];
const textSearchOptions = [string, none];
const dateSearchOptions = [range, none];

/** How search can offer a field, by its type. The other types are not searchable. */
const optionsMap: Partial<Record<string, { label: string; value: string }[]>> = {
  [FieldType.input]: inputSearchOptions,
  [FieldType.inputLong]: inputSearchOptions,
  [FieldType.inputDouble]: inputSearchOptions,
  [FieldType.dropdown]: [
    { label: 'Dropdown (single-select)', value: 'dropdown' },
    { label: 'Radio buttons (single-select)', value: 'radio' },
    { label: 'Checkboxes (multi-select)', value: 'checkbox' },
    none,
  ],
  [FieldType.eventDatetime]: dateSearchOptions,
  [FieldType.date]: dateSearchOptions,
  [FieldType.datasetSelect]: [{ label: 'Dataset Select', value: 'dataset_select' }, none],
  [FieldType.mention]: textSearchOptions,
  [FieldType.label]: textSearchOptions,
  [FieldType.images]: textSearchOptions,
  [FieldType.videoPrivate]: textSearchOptions,
};

export function FormFieldSearchSettings({ field }: { field: EditedField }) {
  const { setFormField } = useFormFieldState();
  const { id: fieldId, type, searchRules } = field;
  const options = optionsMap[type];
  if (!options) return null;
  return (
    <Container label={<Translate id="form_builder_dropdown_appear_in_search" />}>
      <Radio
        options={options}
        value={searchRules ?? ''}
        onChange={(_, value) => setFormField({ fieldId, key: 'searchRules', value })}
      />
    </Container>
  );
}
