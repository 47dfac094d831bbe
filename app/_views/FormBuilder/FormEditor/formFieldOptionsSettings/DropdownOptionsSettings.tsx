/*
 * Edits a dropdown's blank option, its default choice and a flag for inline editing blocks. The
 * default's select gets its entries and current value from the same helpers as the dropdown in a
 * post, fed with the field's choices and options.
 */
import { Select } from 'app/_components/FormElements/Select';
import {
  defaultChoice,
  getDropdownOptions,
} from 'app/_components/Post/fieldTypes/Dropdown/getDropdownOptions';
import { Translate } from 'app/_translate';
import { useFormFieldSettingsState } from '../../FormBuilderContext/formHooks';
import { OptionCheckbox, OptionFlag } from './OptionCheckbox';
import type { OptionsEditorProps } from './OptionsEditorProps';

const DEFAULT = 'default_value';

export function DropdownOptionsSettings({ fieldId, options, values }: OptionsEditorProps) {
  const { setFormFieldSetting, deleteFormFieldSettings } = useFormFieldSettingsState();
  // Any stored value counts as a default, even null or an empty one. Switching it off must
  // therefore delete the key; writing null would leave the box ticked.
  const hasDefault = options[DEFAULT] !== undefined;
  // Ticking the box stores an empty default at once, which opens the select.
  const setDefault = (settingValue: unknown) =>
    setFormFieldSetting({ fieldId, settingName: DEFAULT, settingValue });
  const flag = { fieldId, options };
  return (
    <>
      <OptionFlag {...flag} name="blankOption" labelId="blank_option" />
      <OptionCheckbox
        labelId="has_default_value"
        checked={hasDefault}
        onChange={(isChecked) =>
          isChecked ? setDefault('') : deleteFormFieldSettings({ fieldId, keysToDelete: [DEFAULT] })
        }
      />
      {hasDefault && (
        <Select
          padded
          label={<Translate id="default_value" />}
          options={getDropdownOptions({ values, fieldOptions: options })}
          value={defaultChoice({ values, fieldOptions: options })}
          onChange={({ target }) => setDefault(target.value)}
        />
      )}
      <OptionFlag {...flag} name="allowInlineEditingBlocks" labelId="allow_inline_editing_blocks" />
    </>
  );
}
