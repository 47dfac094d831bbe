import { Input } from 'app/_components/FormElements/Input';
import { Select } from 'app/_components/FormElements/Select';
import { fieldKinds } from 'app/_components/Post/fieldTypes/fieldKinds';
import type { EditedField } from '../FormBuilderContext/editedForm';
import { useFormFieldState } from '../FormBuilderContext/formHooks';

/** Patterns that a post's editor knows, exactly as they are stored. */
const definedOptions = [
  { label: 'No validation - all characters allowed', value: '`(.*)`s' },
  { label: 'Numbers with 2 decimal places', value: '/(\\d*[.]?\\d{0,2}|^$)/' },
  { label: 'Only numbers allowed', value: '/[0-9]*/' },
];

const CUSTOM = 'custom';
const options = [...definedOptions, { label: 'Custom RegEx', value: CUSTOM }];

/** The pattern that a text or a number must match. */
export function FormFieldValidationSettings({ field }: { field: EditedField }) {
  const { setFormField } = useFormFieldState();
  const { id: fieldId, type, validationRegex } = field;
  if (!fieldKinds[type]?.settings.includes('pattern')) return null;

  const isDefined = definedOptions.some(({ value }) => value === validationRegex);
  const change = (value: string) => setFormField({ fieldId, key: 'validationRegex', value });
  return (
    <div>
      <Select
        padded
        label="Validate input"
        options={options}
        value={isDefined ? validationRegex : CUSTOM}
        onChange={({ target }) => change(target.value === CUSTOM ? '' : String(target.value))}
      />
      {!isDefined && (
        <Input
          aria-label="Custom RegEx"
          value={validationRegex ?? ''}
          onChange={({ target }) => change(target.value)}
        />
      )}
    </div>
  );
}
