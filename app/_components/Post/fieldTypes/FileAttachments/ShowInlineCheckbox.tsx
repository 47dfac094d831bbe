import { Checkbox } from 'app/_components/FormElements/Checkbox';

interface ShowInlineCheckboxProps {
  checked: boolean;
  onChange: (checked: boolean) => void;
}

/** Adds the images of the text to a list of files. */
export const ShowInlineCheckbox = ({ checked, onChange }: ShowInlineCheckboxProps) => (
  <Checkbox
    padded
    inlineLabel
    label="Show inline attachments"
    checked={checked}
    onChange={({ target }) => onChange(target.checked)}
  />
);
