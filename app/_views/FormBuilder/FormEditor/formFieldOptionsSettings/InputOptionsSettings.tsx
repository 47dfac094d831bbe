/*
 * Edits the default value and the dollar format of text and number fields. The default's box
 * combines the stored value with a local flag, since a ticked box may have nothing stored yet. The
 * dollar box has no state of its own: it is derived from two options that are written and deleted
 * as a pair.
 */
import { Select } from 'app/_components/FormElements/Select';
import { Translate } from 'app/_translate';
import { useFormFieldSettingsState, useStateUntilRevert } from '../../FormBuilderContext/formHooks';
import { OptionCheckbox } from './OptionCheckbox';
import type { OptionsEditorProps } from './OptionsEditorProps';

const DEFAULT = 'default_value';

const defaultValueOptions = [
  { label: <Translate id="no_default_value" />, value: '' },
  { label: <Translate id="post_id" />, value: ':post_id' },
];

/** Always stored together. */
const dollars = { filter: 'commaNumber', prefix: '$' };

/** For texts and numbers. */
export function InputOptionsSettings({ fieldId, options }: OptionsEditorProps) {
  const { setFormFieldSetting, setFormFieldMultipleSettings, deleteFormFieldSettings } =
    useFormFieldSettingsState();
  const stored = options[DEFAULT];
  // Ticking the box stores nothing until a default is chosen.
  const [isChoosing, setIsChoosing] = useStateUntilRevert(false);
  // A stored default ticks the box by itself; the flag covers the time before one is chosen.
  const hasDefault = isChoosing || Boolean(stored);
  const setDefault = (settingValue: unknown) =>
    setFormFieldSetting({ fieldId, settingName: DEFAULT, settingValue });
  // Both options must match. With the filter alone the box is unticked, and ticking it writes
  // both.
  const isInDollars = options.filter === dollars.filter && options.prefix === dollars.prefix;
  return (
    <>
      <OptionCheckbox
        labelId="has_default_value"
        checked={hasDefault}
        onChange={(isChecked) => {
          setIsChoosing(isChecked);
          // The flag alone wouldn't untick the box while a default is stored. Null suffices here,
          // as hasDefault tests for truthiness.
          if (!isChecked) setDefault(null);
        }}
      />
      {hasDefault && (
        <Select
          padded
          label={<Translate id="default_value" />}
          options={defaultValueOptions}
          value={stored ?? ''}
          onChange={({ target }) => {
            // Keeps the select open if the entry for no default is picked, which would otherwise
            // untick the box at once.
            setIsChoosing(true);
            setDefault(target.value);
          }}
        />
      )}
      <OptionCheckbox
        labelId="format_as_us_dollars"
        checked={isInDollars}
        onChange={() =>
          isInDollars
            ? deleteFormFieldSettings({ fieldId, keysToDelete: Object.keys(dollars) })
            : setFormFieldMultipleSettings({ fieldId, additionalOptions: dollars })
        }
      />
    </>
  );
}
