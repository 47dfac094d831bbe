import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Translate } from 'app/_translate';

interface ShowInlineCheckboxProps {
  checked: boolean;
  onChange: (checked: boolean) => void;
}

/** Adds the images of the text to a list of files. */
export const ShowInlineCheckbox = ({ checked, onChange }: ShowInlineCheckboxProps) => (
  <Checkbox
    padded
    inlineLabel
    label={<Translate id="attachments_show_inline" />}
    checked={checked}
    onChange={({ target }) => onChange(target.checked)}
  />
);
