/*
 * Draws the check boxes for a field's options. The plain one hands its new state to its caller,
 * while the flag wraps it, reads its state from the `options` passed in and writes through the
 * form's settings state. Neither keeps state of its own, so a change shows once new props arrive.
 */
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import type { PhraseId } from 'app/_translate';
import { Translate } from 'app/_translate';
import { useFormFieldSettingsState } from '../../FormBuilderContext/formHooks';
import type { OptionsEditorProps } from './OptionsEditorProps';

interface OptionCheckboxProps {
  labelId: PhraseId;
  checked: boolean;
  onChange: (isChecked: boolean) => void;
}

export const OptionCheckbox = ({ labelId, checked, onChange }: OptionCheckboxProps) => (
  <Checkbox
    inlineLabel
    padded
    label={<Translate id={labelId} />}
    checked={checked}
    onChange={({ target }) => onChange(target.checked)}
  />
);

interface OptionFlagProps extends Pick<OptionsEditorProps, 'fieldId' | 'options'> {
  /**
   * The key that is both read and written. A stored 0 stays off even with `isOnByDefault`, because
   * `??` falls back on null and undefined alone.
   */
  name: string;
  labelId: PhraseId;
  /** What holds as long as nothing is stored. */
  isOnByDefault?: boolean;
}

/** A setting that is stored as 1 or 0. */
export function OptionFlag({
  fieldId,
  options,
  name,
  labelId,
  isOnByDefault = false,
}: OptionFlagProps) {
  const { setFormFieldSetting } = useFormFieldSettingsState();
  return (
    <OptionCheckbox
      labelId={labelId}
      checked={Boolean(options[name] ?? isOnByDefault)}
      onChange={(isChecked) =>
        setFormFieldSetting({ fieldId, settingName: name, settingValue: isChecked ? 1 : 0 })
      }
    />
  );
}
