/*
 * Shows a checkbox for each mention flag and stores the field's options in normalized form.
 * Options that aren't normalized yet are rewritten when the editor mounts; later changes go
 * through the same function.
 */
import { Container } from 'app/_components/FormElements/Container';
import { Translate } from 'app/_translate';
import { useEffect, useEffectEvent } from 'react';
import { isSame } from '../../FormBuilderContext/editedForm';
import { useFormFieldState } from '../../FormBuilderContext/formHooks';
import { mentionFlags, normalized } from './mentionFlags';
import { OptionCheckbox } from './OptionCheckbox';
import type { OptionsEditorProps } from './OptionsEditorProps';

export function MentionOptionsSettings({ fieldId, options }: OptionsEditorProps) {
  const { setFormField } = useFormFieldState();
  // An effect event reads the current options without making them a dependency, so the effect can
  // keep its empty list.
  const normalize = useEffectEvent(() => {
    const value = normalized(options);
    // Skips the write when nothing would change, so that merely opening the editor doesn't alter a
    // form already in order.
    if (!isSame(value, options)) setFormField({ fieldId, key: 'options', value });
  });
  // Only once, or a revert would be undone at once.
  useEffect(() => normalize(), []);
  // Each change replaces the whole options object, because normalized works on all options
  // together and not on a single flag.
  return (
    <Container label={<Translate id="form_builder_mention_field_options" />}>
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
    </Container>
  );
}
