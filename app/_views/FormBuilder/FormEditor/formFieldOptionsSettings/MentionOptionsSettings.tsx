import { Label } from 'app/_components/FormElements/Label';
import { Translate } from 'app/_translate';
import { useEffect } from 'react';
import { isSame } from '../../FormBuilderContext/editedForm';
import { useFormFieldState } from '../../FormBuilderContext/formHooks';
import { mentionFlags, normalized } from './mentionFlags';
import { OptionCheckbox } from './OptionCheckbox';
import type { OptionsEditorProps } from './OptionsEditorProps';

export function MentionOptionsSettings({ fieldId, options }: OptionsEditorProps) {
  const { setFormField } = useFormFieldState();
  useEffect(() => {
    const value = normalized(options);
    if (!isSame(value, options)) setFormField({ fieldId, key: 'options', value });
  }, [options, fieldId, setFormField]);
  return (
    <>
      <Label>
        <Translate id="form_builder_mention_field_options" />
      </Label>
      {mentionFlags.map(({ name, labelId }) => (
        <OptionCheckbox
          key={name}
          labelId={labelId}
          checked={Boolean(options[name])}
          onChange={(isChecked) =>
            setFormField({
              fieldId,
              key: 'options',
              value: normalized({ ...options, [name]: isChecked }),
            })
          }
        />
      ))}
    </>
  );
}
