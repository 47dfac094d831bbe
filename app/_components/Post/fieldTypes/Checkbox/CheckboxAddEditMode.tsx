import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { MessageHTMLContent } from 'app/_components/MessageHTMLContent/MessageHTMLContent';
import { useState } from 'react';
import type { EditorProps } from '../FieldProps';

/** A check box whose label may contain rich text, such as a link to the terms. */
export default function CheckboxAddEditMode({ label, savedValue, onChange }: EditorProps) {
  const [isChecked, setChecked] = useState(Boolean(savedValue));
  return (
    <Checkbox
      inlineLabel
      label={<MessageHTMLContent textContent={label.input ?? ''} />}
      checked={isChecked}
      onChange={({ target }) => {
        setChecked(target.checked);
        onChange(target.checked);
      }}
    />
  );
}
