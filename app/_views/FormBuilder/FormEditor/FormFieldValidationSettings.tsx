/*
 * Lets the user pick a known validation pattern or type one, for field types whose settings
 * include a pattern. The stored pattern alone decides what is shown: if it equals a known one,
 * that entry is selected, otherwise the custom entry and a text input appear.
 */
import { Input } from 'app/_components/FormElements/Input';
import { Select } from 'app/_components/FormElements/Select';
import { fieldKinds } from 'app/_components/Post/fieldTypes/fieldKinds';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { EditedField } from '../FormBuilderContext/editedForm';
import { useFormFieldState } from '../FormBuilderContext/formHooks';

/** Patterns that a post's editor knows, exactly as they are stored. */
const definedOptions = [
  { label: <Translate id="validate_nothing" />, value: '`(.*)`s' },
  { label: <Translate id="validate_decimals" />, value: '/(\\d*[.]?\\d{0,2}|^$)/' },
  { label: <Translate id="validate_numbers" />, value: '/[0-9]*/' },
];

/**
 * Stands for the custom entry in the select only; it is not itself stored as a pattern.
 */
const CUSTOM = 'custom';
const options = [...definedOptions, { label: <Translate id="validate_custom" />, value: CUSTOM }];

/** The pattern that a text or a number must match. */
export function FormFieldValidationSettings({ field }: { field: EditedField }) {
  const { translate } = useTranslation();
  const { setFormField } = useFormFieldState();
  const { id: fieldId, type, validationRegex } = field;
  if (!fieldKinds[type]?.settings.includes('pattern')) return null;

  // Compares whole strings, so a pattern that differs by one character from a known one counts as
  // custom, as does an unset one.
  const isDefined = definedOptions.some(({ value }) => value === validationRegex);
  // Choosing the custom entry clears the pattern, which then equals no known one and so keeps the
  // text input open.
  const change = (value: string) => setFormField({ fieldId, key: 'validationRegex', value });
  return (
    <div>
      <Select
        padded
        label={translate('validate_input')}
        options={options}
        value={isDefined ? validationRegex : CUSTOM}
        onChange={({ target }) => change(target.value === CUSTOM ? '' : String(target.value))}
      />
      {!isDefined && (
        <Input
          aria-label={translate('validate_custom')}
          value={validationRegex ?? ''}
          onChange={({ target }) => change(target.value)}
        />
      )}
    </div>
  );
}
