/*
 * Edits the options of a video field: three flags, a limit of one video and a disclaimer. What is
 * shown comes from `options`, and changes go out one setting at a time through the form's settings
 * state.
 */
import { CustomEditor } from 'app/_components/FormElements/PenwickEditor/CustomEditor';
import { useTranslate } from 'app/_translate';
import { useFormFieldSettingsState } from '../../FormBuilderContext/formHooks';
import { OptionCheckbox, OptionFlag } from './OptionCheckbox';
import type { OptionsEditorProps } from './OptionsEditorProps';

/**
 * Off until stored, unlike show_download. Each name doubles as the phrase id of its label.
 */
const otherActions = ['show_embed', 'show_view_report'] as const;

export function VideoOptionsSettings({ fieldId, options }: OptionsEditorProps) {
  const { setFormFieldSetting, deleteFormFieldSettings } = useFormFieldSettingsState();
  const disclaimerLabel = useTranslate({ id: 'disclaimer' });
  const flag = { fieldId, options };
  // Strict, so a stored '1' or 2 shows as unticked, and ticking then writes the number 1.
  // Unticking deletes the key, so "no limit" is a missing `max`, not a 0.
  const isOne = options.max === 1;
  return (
    <>
      <OptionFlag {...flag} isOnByDefault name="show_download" labelId="show_download" />
      {otherActions.map((name) => (
        <OptionFlag key={name} {...flag} name={name} labelId={name} />
      ))}
      <OptionCheckbox
        labelId="restrict_to_one_video"
        checked={isOne}
        onChange={() =>
          isOne
            ? deleteFormFieldSettings({ fieldId, keysToDelete: ['max'] })
            : setFormFieldSetting({ fieldId, settingName: 'max', settingValue: 1 })
        }
      />
      <CustomEditor
        label={disclaimerLabel}
        value={typeof options.disclaimer === 'string' ? options.disclaimer : ''}
        onChange={(settingValue: string) =>
          setFormFieldSetting({ fieldId, settingName: 'disclaimer', settingValue })
        }
      />
    </>
  );
}
