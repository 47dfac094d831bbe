/*
 * Shows a checkbox for each form-wide option and writes changes straight to the form's options,
 * with no state of its own. The options belong to the form as a whole, not to one field.
 */
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Container } from 'app/_components/FormElements/Container';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { styled } from 'lib/styling';
import { useFormOptionsState } from '../FormBuilderContext/formHooks';

/**
 * The flags are negative: ticking one hides or disables the part, and an unset flag leaves it in
 * place. Each option name serves as the key in formOptions, the input's name and the React key.
 */
const settings = [
  { option: 'disableMentions', label: <Translate id="hide_mention_field" /> },
  { option: 'disableHashtags', label: <Translate id="hide_hashtag_field" /> },
  { option: 'disableGlobalAttachments', label: <Translate id="disable_global_attachments" /> },
] as const;

/** Leaves out parts that every post has. */
export function FormOptionsSettings() {
  const { translate } = useTranslation();
  const { formOptions, setFormOptions } = useFormOptionsState();
  return (
    <Options label={translate('additional_form_options')}>
      {settings.map(({ option, label }) => (
        <Checkbox
          key={option}
          inlineLabel
          name={option}
          label={label}
          checked={Boolean(formOptions[option])}
          onChange={({ target }) =>
            setFormOptions({ formOption: option, formOptionValue: target.checked })
          }
        />
      ))}
    </Options>
  );
}

/**
 * Wraps Container to stack the boxes with even gaps.
 */
const Options = styled(Container)`
  display: grid;
  gap: 0.5rem;
`;
