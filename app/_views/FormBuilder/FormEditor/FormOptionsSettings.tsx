import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Container } from 'app/_components/FormElements/Container';
import { styled } from 'lib/styling';
import { useFormOptionsState } from '../FormBuilderContext/formHooks';

const settings = [
  { option: 'disableMentions', label: 'Hide mention field' },
  { option: 'disableHashtags', label: 'Hide hashtag field' },
  { option: 'disableGlobalAttachments', label: 'Disable global attachments' },
] as const;

/** Leaves out parts that every post has. */
export function FormOptionsSettings() {
  const { formOptions, setFormOptions } = useFormOptionsState();
  return (
    <Options label="Additional form options">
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

const Options = styled(Container)`
  display: grid;
  gap: 0.5rem;
`;
